import { useEffect, useState } from 'react';
import { captureException } from '@/core/crash';
import { client } from '@/core/graphql/client';
import { useNavigation } from '@/core/navigation';
import { useAppState } from '@/core/platform/app-state';
import { now } from '@/core/platform/clock';
import { deviceInfo } from '@/core/platform/device';
import { openAppSettings } from '@/core/platform/links';
import type { PermissionStatus } from '@/core/platform/permissions';
import { DisableAccountPushNotificationsDocument as mutation } from '@/core/push/push.generated';
import { sayUnconfirmed, useAction } from '@/components/actions';
import { useCloseWhen, useGoBack, useIsOpen, useNavigateOnPress, usePromiseState } from '@/components/hooks';
import {
  getPushNotificationsPermissions,
  requestPushNotificationsPermission,
  RESULTS,
} from '@/components/permissions';
import { CashbackSplashModals, useRegisterSplashModal } from '../../shared/prompts';
import { useSetCashbackPushNotificationsPermission } from '../walletPreferences';
import { WalletRoutes } from '../routeNames';
import { paymentAlerts } from './paymentAlerts';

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
      (error) => captureException(error, { tags: { namespace: 'cashback' } }),
    );
  }, [isActive]);
  return [status, setStatus] as const;
}

export function usePermissionRequest() {
  const { navigate } = useNavigation();
  const { handleGoBack } = useGoBack(useNavigateOnPress(WalletRoutes.Dashboard));
  const isOpen = useIsOpen();
  const [status, setStatus] = usePermission();
  useRegisterSplashModal(CashbackSplashModals.PushNotificationsPermissionRequest);

  const remember = useSetCashbackPushNotificationsPermission();
  // Remembers that the customer was asked on this phone, whatever they answer.
  useEffect(() => remember(new Date(now())), [remember]);

  const leave = () => {
    if (isOpen.current) handleGoBack();
  };

  /** The account has notifications now, but the phone still blocks them. */
  const [isPhoneDue, setPhoneDue] = useState(false);
  useCloseWhen(isPhoneDue && status === RESULTS.GRANTED);

  const { run, isRunning } = useAction(paymentAlerts, 'customer', {
    onDone() {
      if (status !== RESULTS.BLOCKED) return leave();
      setPhoneDue(true);
      void openAppSettings();
    },
    onFailed(_error, _input, status) {
      leave();
      if (status === 'unconfirmed') void sayUnconfirmed('your notifications are on');
      else navigate(WalletRoutes.PushNotificationsPermissionRequestError);
    },
  });

  const [allow, isAsking] = usePromiseState(async () => {
    if (status !== RESULTS.DENIED) return run({});
    const answer = await requestPushNotificationsPermission(['alert', 'sound']);
    setStatus(answer.status);
    if (answer.status === RESULTS.GRANTED) return run({});
    // Android may refuse without asking the customer. The page then says where to allow notifications.
    if (answer.status !== RESULTS.BLOCKED || deviceInfo.os === 'android') return undefined;
    client.mutate({ mutation, context: { withCastleToken: true } }).catch(() => {});
    return leave();
  });

  return {
    canAllow: status !== RESULTS.DENIED,
    isBlocked: status === RESULTS.BLOCKED,
    isBusy: isAsking || isRunning,
    allow: () => void allow(),
    leave,
    openSettings: () => void openAppSettings(),
  };
}
