import { StackActions, useRoute } from '@react-navigation/native';
import { Callbacks, RootNavigation, useNavigation } from '@/core/navigation';
import { SessionSettingsRoutes } from '@/core/session/routeNames';
import { useIsOpen } from '@/components/hooks';

/** Opens the screen for a new mobile number. Resolves to whether the customer has saved one. */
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
      // Coming back without a new number means giving up.
      const stopListening = addListener('focus', () => end(false));
      const onUpdated = Callbacks.store('UpdateMobile-callback', () => {
        // After leaving the security check, the customer needs no code.
        if (!isWaiting || !isOpen.current) return;
        end(true);
        // Several screens may lie between this one and the end of the update.
        RootNavigation.dispatch(StackActions.popTo(name, undefined, { merge: true }));
      });
      navigate(SessionSettingsRoutes.MobileUpdate, { onUpdated });
    });
  };
}
