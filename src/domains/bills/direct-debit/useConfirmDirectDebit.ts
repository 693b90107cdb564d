import { usePreventRemove } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { isRefused } from '@/app/graphql/isRefused';
import type { DirectDebitInput } from '@/app/graphql/schema.generated';
import { useNavigation } from '@/app/navigation';
import { InfoAlert } from '@/components/dialogs';
import { DashboardRoutes } from '@/domains/dashboard/routeNames';
import { useTrackDirectDebitDetailsConfirmed } from '../analytics';
import { refreshBilling } from '../payment/refreshBilling';
import { useSetupDirectDebitMutation } from './directDebit.generated';
import { saveDirectDebit } from './saveDirectDebit';

export const ERROR_ALERT_TITLE = 'Something went wrong, please try again later.';

/** Without an answer nobody knows whether the bank pays from now on. */
const sayUnconfirmed = () =>
  InfoAlert(
    'Direct Debit not confirmed',
    "We don't know yet whether your Direct Debit was set up. Your payments will show it if it was. Please check there before you try again.",
  );

export function useConfirmDirectDebit(directDebit: DirectDebitInput) {
  const { replace } = useNavigation();
  const trackConfirmed = useTrackDirectDebitDetailsConfirmed();
  const [setUp, { loading: setupPending }] = useSetupDirectDebitMutation();
  const [isSetUp, setIsSetUp] = useState(false);

  // Whoever left meanwhile wouldn't learn how it ended.
  usePreventRemove(setupPending, () => {});
  useEffect(() => {
    // In the place of this step, so that nobody comes back to confirm again.
    if (isSetUp) replace(DashboardRoutes.DirectDebitSetupSuccess);
  }, [isSetUp, replace]);

  const send = async () => {
    const { data } = await setUp({
      variables: { input: directDebit },
      update(cache, { data: answer }) {
        if (answer?.setupDirectDebit) saveDirectDebit(cache, directDebit);
      },
    });
    return Boolean(data?.setupDirectDebit);
  };

  const confirm = async () => {
    trackConfirmed();
    const outcome = await send().catch((error) => (isRefused(error) ? false : undefined));
    if (outcome) {
      setIsSetUp(true);
      return;
    }
    // The request may have got through all the same. Nobody should pay by card what the bank pays.
    refreshBilling();
    await (outcome === undefined ? sayUnconfirmed() : InfoAlert(ERROR_ALERT_TITLE));
  };

  return { confirm, setupPending };
}
