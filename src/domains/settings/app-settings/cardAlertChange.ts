import { defineAction } from '@/core/actions';
import { captureException } from '@/core/crash';
import { client } from '@/core/graphql/client';
import { Refusal } from '@/core/graphql/isRefused';
import { getToken } from '@/core/push';
import {
  DisableAccountPushNotificationsDocument,
  EnableAccountPushNotificationsDocument,
  RegisterPushNotificationsTokenDocument,
} from '@/core/push/push.generated';
import { sayUnconfirmed } from '@/components/actions';
import { InfoAlert } from '@/components/dialogs';
import { GetCbcAccountForCashbackCardPushNotificationsDocument } from './cardAlerts.generated';

const context = { withCastleToken: true };

const report = (error: unknown) => captureException(error, { tags: { namespace: 'settings' } });

/** Lets this phone receive the alerts. */
async function registerPhone() {
  const token = await getToken().catch((cause) => {
    throw new Refusal('The phone has no push token', { cause });
  });
  // The alerts are turned on even if this fails: the shell registers the token again at the next start.
  client
    .mutate({ mutation: RegisterPushNotificationsTokenDocument, variables: { token }, context })
    .catch(report);
}

/** Asks the server whether the alerts are on. All screens that show it are updated. */
async function fetchIsOn() {
  const query = GetCbcAccountForCashbackCardPushNotificationsDocument;
  const { data } = await client.query({ query, fetchPolicy: 'network-only', context });
  return data?.account.pushNotificationsPreferences?.enabled ?? false;
}

/** Switches the alerts about card payments on or off. Its subject is always "customer". */
export const cardAlertChange = defineAction({
  async send({ isOn }: { isOn: boolean }) {
    if (isOn) await registerPhone();
    const mutation = isOn ? EnableAccountPushNotificationsDocument : DisableAccountPushNotificationsDocument;
    await client.mutate<unknown>({ mutation, context });
    return isOn;
  },
  check: async ({ isOn }) => ((await fetchIsOn()) === isOn ? isOn : undefined),
  isSwitch: true,
  onDone: () => void fetchIsOn().catch(() => {}),
  onFailed(error, _, status) {
    report(error);
    if (status === 'unknown') void sayUnconfirmed('your card alerts were changed');
    else void InfoAlert('Oops', "We couldn't change your card alerts. Please try again later.");
  },
});
