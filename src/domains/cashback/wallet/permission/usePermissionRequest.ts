import { useEffect, useState } from 'react';
import { captureException } from '@/core/crash';
import { useNavigation } from '@/core/navigation';
import { useAppState } from '@/core/platform/app-state';
import { deviceInfo } from '@/core/platform/device';
import { openAppSettings } from '@/core/platform/links';
import type { PermissionStatus } from '@/core/platform/permissions';
import { getToken } from '@/core/push';
import {
  useDisableAccountPushNotificationsMutation,
  useEnableAccountPushNotificationsMutation,
  useRegisterPushNotificationsTokenMutation,
} from '@/core/push/push.generated';
import { useIsOpen, usePromiseState } from '@/components/hooks';
import {
  getPushNotificationsPermissions,
  requestPushNotificationsPermission,
  RESULTS,
} from '@/components/permissions';
import { CashbackSplashModals, useRegisterSplashModal } from '../../shared/prompts';
import { useSetCashbackPushNotificationsPermission } from '../preferences';
import { WalletRoutes } from '../routeNames';

const options = { context: { withCastleToken: true } };

const report = (error: unknown) => captureException(error, { tags: { namespace: 'cashback' } });

/**
 * The phone's permission for notifications. It is read again when the app returns to the front, since the customer may
 * have changed it in the phone's settings.
 */
function usePermission() {
  const [status, setStatus] = useState<PermissionStatus>(RESULTS.DENIED);
  const isActive = useAppState() === 'active';
  useEffect(() => {
    if (!isActive) return;
    getPushNotificationsPermissions().then(
      // Android reports "blocked" only in response to a request for the permission. A check returns "denied" then, so
      // "blocked" is kept.
      (permission) =>
        setStatus((last) =>
          last === RESULTS.BLOCKED && permission.status === RESULTS.DENIED ? last : permission.status,
        ),
      report,
    );
  }, [isActive]);
  return [status, setStatus] as const;
}

export function usePermissionRequest() {
  const { canGoBack, goBack, navigate } = useNavigation();
  const isOpen = useIsOpen();
  const [status, setStatus] = usePermission();
  const [register] = useRegisterPushNotificationsTokenMutation(options);
  const [enable] = useEnableAccountPushNotificationsMutation(options);
  const [disable] = useDisableAccountPushNotificationsMutation(options);
  useRegisterSplashModal(CashbackSplashModals.PushNotificationsPermissionRequest);

  const remember = useSetCashbackPushNotificationsPermission();
  // Remembers that the customer was asked on this phone, whatever they answer.
  useEffect(() => remember(new Date()), [remember]);

  const leave = () => {
    if (!isOpen.current) return;
    if (canGoBack()) goBack();
    else navigate(WalletRoutes.Dashboard);
  };

  const turnOn = async () => {
    try {
      const registered = await register({ variables: { token: await getToken() } });
      const enabled = await enable();
      if (!registered.data || !enabled.data) throw new Error('The push preference was not changed');
      leave();
    } catch (error) {
      report(error);
      // If the customer has left the screen meanwhile, the error doesn't open.
      if (!isOpen.current) return;
      leave();
      navigate(WalletRoutes.PushNotificationsPermissionRequestError);
    }
  };

  const [allow, isBusy] = usePromiseState(async () => {
    if (status !== RESULTS.DENIED) return turnOn();
    const answer = await requestPushNotificationsPermission(['alert', 'sound']);
    setStatus(answer.status);
    if (answer.status === RESULTS.GRANTED) return turnOn();
    // Android may refuse without asking the customer. The page then says where to allow notifications.
    if (answer.status !== RESULTS.BLOCKED || deviceInfo.os === 'android') return undefined;
    disable().catch(report);
    return leave();
  });

  return {
    canAllow: status !== RESULTS.DENIED,
    isBlocked: status === RESULTS.BLOCKED,
    isBusy,
    allow: () => void allow(),
    leave,
    openSettings: () => void openAppSettings(),
  };
}
