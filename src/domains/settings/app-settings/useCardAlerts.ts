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

/** The switch changes at once. If the request fails, it returns to the account's choice, with a message. */
export function useCardAlerts() {
  const preference = useGetCbcAccountForCashbackCardPushNotificationsQuery(options);
  // The cashback wallet can turn the alerts on too.
  const refresh = useRefreshOnFocus(preference);
  const [registerToken] = useRegisterPushNotificationsTokenMutation(options);
  const [enable] = useEnableAccountPushNotificationsMutation(options);
  const [disable] = useDisableAccountPushNotificationsMutation(options);
  const [choice, setChoice] = useState<boolean>();
  const isOn = choice ?? preference.data?.account.pushNotificationsPreferences?.enabled ?? false;

  const turnOn = async () => {
    const token = await getToken();
    // The alerts are turned on even if this fails: the shell registers the token again at the next start.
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
    // After a lost response, the choice may have changed all the same.
    await refresh();
    setChoice(undefined);
  });

  // Two requests at the same time could arrive in the wrong order.
  return { preference, isOn, change: () => void (isChanging || change()) };
}
