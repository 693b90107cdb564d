import { usePreventRemove } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { isRefused } from '@/core/graphql/isRefused';
import type { DirectDebitInput } from '@/core/graphql/schema.generated';
import { useNavigation } from '@/core/navigation';
import { InfoAlert } from '@/components/dialogs';
import { DashboardRoutes } from '@/domains/dashboard/routeNames';
import { useTrackDirectDebitDetailsConfirmed } from '../analytics';
import { refreshBilling } from '../make-payment/refreshBilling';
import { useSetupDirectDebitMutation } from './directDebit.generated';
import { saveDirectDebit } from './saveDirectDebit';

export const ERROR_ALERT_TITLE = 'Something went wrong, please try again later.';

/** For a lost response or a timeout: the Direct Debit may have been set up. */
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

  // Keeps the customer on the screen until the outcome is known.
  usePreventRemove(setupPending, () => {});
  useEffect(() => {
    // Replaces this step, so that the way back can't lead to a second confirmation.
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
    // The Direct Debit may exist all the same. Customers shouldn't also pay by card what their bank pays.
    refreshBilling();
    await (outcome === undefined ? sayUnconfirmed() : InfoAlert(ERROR_ALERT_TITLE));
  };

  return { confirm, setupPending };
}
