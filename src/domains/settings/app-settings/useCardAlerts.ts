import { useState } from 'react';
import { captureException } from '@/core/crash';
import { getToken } from '@/core/push';
import {
  useDisableAccountPushNotificationsMutation,
  useEnableAccountPushNotificationsMutation,
  useRegisterPushNotificationsTokenMutation,
} from '@/core/push/push.generated';
import { InfoAlert } from '@/components/dialogs';
import { usePromiseState, useRefreshOnFocus } from '@/components/hooks';
import { useGetCbcAccountForCashbackCardPushNotificationsQuery } from './cardAlerts.generated';

const options = { context: { withCastleToken: true } };

const report = (error: unknown) => captureException(error, { tags: { namespace: 'settings' } });

/** The switch follows the customer's finger at once. If the account doesn't follow, it says so and shows what holds. */
export function useCardAlerts() {
  const preference = useGetCbcAccountForCashbackCardPushNotificationsQuery(options);
  // The wallet asks for the alerts too.
  const refresh = useRefreshOnFocus(preference);
  const [registerToken] = useRegisterPushNotificationsTokenMutation(options);
  const [enable] = useEnableAccountPushNotificationsMutation(options);
  const [disable] = useDisableAccountPushNotificationsMutation(options);
  const [choice, setChoice] = useState<boolean>();
  const isOn = choice ?? preference.data?.account.pushNotificationsPreferences?.enabled ?? false;

  const turnOn = async () => {
    const token = await getToken();
    // The account's choice counts without it, and the phone registers again with its next token.
    registerToken({ variables: { token } }).catch(report);
    return enable();
  };
  const [change, isChanging] = usePromiseState(async () => {
    setChoice(!isOn);
    try {
      const answer = await (isOn ? disable() : turnOn());
      if (!answer.data) throw new Error('The push preference was not changed');
    } catch (error) {
      report(error);
      void InfoAlert('Oops', "We couldn't change your card alerts. Please try again later.");
    }
    // An answer that was lost doesn't mean that nothing has changed.
    await refresh();
    setChoice(undefined);
  });

  // Two changes on their way at once could arrive in the wrong order.
  return { preference, isOn, change: () => void (isChanging || change()) };
}
