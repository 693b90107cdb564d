import { useAction, useJustSaved } from '@/components/actions';
import { useRefreshOnFocus } from '@/components/hooks';
import { cardAlertChange } from './cardAlertChange';
import { useGetCbcAccountForCashbackCardPushNotificationsQuery } from './cardAlerts.generated';

/** The switch changes at once. If the request fails, it returns to the account's choice. */
export function useCardAlerts() {
  const preference = useGetCbcAccountForCashbackCardPushNotificationsQuery({
    context: { withCastleToken: true },
  });
  // The cashback wallet can turn the alerts on too.
  useRefreshOnFocus(preference);
  const stored = preference.data?.account.pushNotificationsPreferences?.enabled ?? false;
  const saved = useJustSaved(cardAlertChange, 'customer', (isOn) => isOn === stored);
  const { state, run } = useAction(cardAlertChange, 'customer');
  const isOn = state.status === 'running' ? state.input.isOn : (saved ?? stored);
  return { preference, isOn, change: () => run({ isOn: !isOn }) };
}
