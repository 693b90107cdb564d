import { StackActions, useRoute } from '@react-navigation/native';
import { Callbacks, RootNavigation, useNavigation } from '@/core/navigation';
import { SessionSettingsRoutes } from '@/core/session/routeNames';
import { useIsOpen } from '@/components/hooks';

/** Lets the customer put a mobile number on the account, and tells whether they have. */
export function useUpdateMobileFlow() {
  const { navigate, addListener } = useNavigation();
  const { name } = useRoute();
  const isOpen = useIsOpen();

  return function updateMobileFlow() {
    return new Promise<boolean>((resolve) => {
      let isWaiting = true;
      const end = (isUpdated: boolean) => {
        isWaiting = false;
        stopListening();
        resolve(isUpdated);
      };
      // Whoever comes back without a new number has given up.
      const stopListening = addListener('focus', () => end(false));
      const onUpdated = Callbacks.store('UpdateMobile-callback', () => {
        // Whoever has left the check meanwhile wants no code any more.
        if (!isWaiting || !isOpen.current) return;
        end(true);
        // The number may have taken more than one screen.
        RootNavigation.dispatch(StackActions.popTo(name, undefined, { merge: true }));
      });
      navigate(SessionSettingsRoutes.MobileUpdate, { onUpdated });
    });
  };
}
