import { confirmed, refused } from '@/core/graphql/changes';
import { client } from '@/core/graphql/client';
import { getToken } from '@/core/push';
import {
  DisableAccountPushNotificationsDocument,
  EnableAccountPushNotificationsDocument,
  RegisterPushNotificationsTokenDocument,
} from '@/core/push/push.generated';
import { defineAction, tellFailure } from '@/components/actions';
import { InfoAlert } from '@/components/dialogs';
import { GetCbcAccountForCashbackCardPushNotificationsDocument } from './cardAlerts.generated';

const context = { withCastleToken: true };

const getPhoneToken = () =>
  getToken().catch((cause) => {
    throw refused('The phone has no push token', { cause });
  });

/** Lets this phone receive the alerts. Resolves to whether it can. */
const registerPhone = (token: string) =>
  client.mutate({ mutation: RegisterPushNotificationsTokenDocument, variables: { token }, context }).then(
    () => true,
    () => false,
  );

/** The alerts are on even if the phone isn't registered. The shell registers it again at the next start. */
const sayUnregistered = () =>
  InfoAlert(
    'Not on this phone yet',
    "We couldn't set up card alerts on this phone. Please close the app and open it again.",
  );

/** Asks the server whether the alerts are on. All screens that show it are updated. */
async function fetchIsOn() {
  const query = GetCbcAccountForCashbackCardPushNotificationsDocument;
  const { data } = await client.query({ query, fetchPolicy: 'network-only', context });
  return data?.account.pushNotificationsPreferences?.enabled;
}

/** Switches the alerts about card payments on or off. Its subject is always "customer". */
export const cardAlertChange = defineAction({
  async send({ isOn }: { isOn: boolean }) {
    if (!isOn) {
      const { data } = await client.mutate({ mutation: DisableAccountPushNotificationsDocument, context });
      confirmed(data?.disableAccountPushNotifications);
      return isOn;
    }
    const registration = registerPhone(await getPhoneToken());
    const { data } = await client.mutate({ mutation: EnableAccountPushNotificationsDocument, context });
    confirmed(data?.enableAccountPushNotifications);
    void registration.then((isRegistered) => {
      if (!isRegistered) void sayUnregistered();
    });
    return isOn;
  },
  check: async ({ isOn }) => ((await fetchIsOn()) === isOn ? isOn : undefined),
  isSwitch: true,
  onDone: () => void fetchIsOn().catch(() => {}),
  onUntold: tellFailure(
    'your card alerts were changed',
    'Oops',
    "We couldn't change your card alerts. Please try again later.",
  ),
});
