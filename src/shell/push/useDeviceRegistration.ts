import { useEffect } from 'react';
import { captureException } from '@/core/crash';
import { client } from '@/core/graphql/client';
import { subscribeToPushToken } from '@/core/platform/push';
import { getToken } from '@/core/push';
import { RegisterPushNotificationsTokenDocument as mutation } from '@/core/push/push.generated';
import { getSession } from '@/core/session/onLogout';

/** Registers the phone's push token for the account's messages, also when the token changes. */
export function useDeviceRegistration() {
  useEffect(() => {
    const session = getSession();
    const context = { withCastleToken: true };
    const send = (token: string) => {
      // The log-out itself changes the token.
      if (session === getSession())
        client.mutate({ mutation, variables: { token }, context }).catch(() => {});
    };
    getToken().then(send, (error) => {
      // The log-out ends all requests, which is no failure.
      if (session === getSession()) captureException(error, { tags: { namespace: 'push-notifications' } });
    });
    return subscribeToPushToken(send);
  }, []);
}
