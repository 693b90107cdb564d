import { useEffect } from 'react';
import { captureException } from '@/core/crash';
import { getToken, handleTokenRefresh } from '@/core/push';
import { useRegisterPushNotificationsTokenMutation } from '@/core/push/push.generated';

const report = (error: unknown) => captureException(error, { tags: { namespace: 'push-notifications' } });

/** Registers the phone's push token for the account's messages, also when the token changes. */
export function useDeviceRegistration() {
  const [register] = useRegisterPushNotificationsTokenMutation({ context: { withCastleToken: true } });
  useEffect(() => {
    const send = (token: string) => void register({ variables: { token } }).catch(report);
    getToken().then(send, report);
    return handleTokenRefresh(send);
  }, [register]);
}
