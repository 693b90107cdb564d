import { useRoute } from '@react-navigation/native';
import { useAskScreen, useNavigation, type RouteName } from '@/core/navigation';
import { SessionSettingsRoutes } from '@/core/session/routeNames';
import { useIsOpen } from '@/components/hooks';

/** Opens the screen for a new mobile number. Resolves to whether the customer has saved one. */
export function useUpdateMobileFlow() {
  const { navigate, popTo } = useNavigation();
  const { name } = useRoute();
  const ask = useAskScreen('UpdateMobile-callback');
  const isOpen = useIsOpen();

  return async function updateMobileFlow() {
    const isUpdated = await ask((onUpdated) => navigate(SessionSettingsRoutes.MobileUpdate, { onUpdated }));
    // After leaving the security check, the customer needs no code.
    if (!isUpdated || !isOpen.current) return false;
    // Several screens may lie between this one and the end of the update.
    popTo(name as RouteName);
    return true;
  };
}
