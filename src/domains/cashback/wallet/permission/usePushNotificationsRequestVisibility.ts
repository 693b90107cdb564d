import { useEffect, useState } from 'react';
import { captureException } from '@/core/crash';
import type { PermissionStatus } from '@/core/platform/permissions';
import { getPushNotificationsPermissions, RESULTS } from '@/components/permissions';
import { useGetCbcAccountForWalletDetailsQuery } from '../details/walletDetails.generated';
import { useCashbackPushNotificationsPermission } from '../walletPreferences';

/**
 * Whether to offer push notifications about payments: once per phone, if the customer has never set them or the phone
 * doesn't allow them yet.
 */
export function usePushNotificationsRequestVisibility(): boolean {
  const [shownAt] = useCashbackPushNotificationsPermission();
  const { data } = useGetCbcAccountForWalletDetailsQuery({ context: { withCastleToken: true } });
  const [status, setStatus] = useState<PermissionStatus>();
  useEffect(() => {
    getPushNotificationsPermissions().then(
      (permission) => setStatus(permission.status),
      (error) => captureException(error, { tags: { namespace: 'cashback' } }),
    );
  }, []);
  const account = data?.account;
  if (!account || shownAt || !status || status === RESULTS.UNAVAILABLE) return false;
  return !account.pushNotificationsPreferences?.changedAt || status === RESULTS.DENIED;
}
