import { captureException } from '@/core/crash';
import { confirmed, refused } from '@/core/graphql/changes';
import { client } from '@/core/graphql/client';
import { getToken } from '@/core/push';
import {
  EnableAccountPushNotificationsDocument,
  RegisterPushNotificationsTokenDocument,
} from '@/core/push/push.generated';
import { defineAction, tellOutcome } from '@/components/actions';

const context = { withCastleToken: true };

/** Turns on push messages about payments, for this phone and the account. Its subject is always "customer". */
export const paymentAlerts = defineAction<object, object>({
  async send() {
    const register = (token: string) =>
      client.mutate({ mutation: RegisterPushNotificationsTokenDocument, variables: { token }, context });
    await getToken()
      .then(register)
      .catch((cause) => {
        // Even if the response was lost, nothing has changed for the account yet.
        throw refused('The phone was not registered', { cause });
      });
    const { data } = await client.mutate({ mutation: EnableAccountPushNotificationsDocument, context });
    confirmed(data?.enableAccountPushNotifications);
    return {};
  },
  onUntold: tellOutcome('payment notifications were turned on'),
  onFailed: (error) => void captureException(error, { tags: { namespace: 'cashback' } }),
});
