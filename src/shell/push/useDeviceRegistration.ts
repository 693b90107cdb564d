import { useEffect } from 'react';
import { captureException } from '@/core/crash';
import { client } from '@/core/graphql/client';
import { getToken, handleTokenRefresh } from '@/core/push';
import { RegisterPushNotificationsTokenDocument as mutation } from '@/core/push/push.generated';

const report = (error: unknown) => captureException(error, { tags: { namespace: 'push-notifications' } });

/** Registers the phone's push token for the account's messages, also when the token changes. */
export function useDeviceRegistration() {
  useEffect(() => {
    const context = { withCastleToken: true };
    const send = (token: string) =>
      void client.mutate({ mutation, variables: { token }, context }).catch(report);
    getToken().then(send, report);
    return handleTokenRefresh(send);
  }, []);
}
