/*
 * Gives the confirming step a function that reports the confirmation and then starts the setup,
 * and a flag that is true while it runs.
 */
import type { DirectDebitInput } from '@/core/graphql/schema.generated';
import { useNavigation } from '@/core/navigation';
import { useAccount } from '@/core/session/state/account';
import { useAction } from '@/components/actions';
import { DirectDebitRoutes } from '../routeNames';
import { useTrackDirectDebitDetailsConfirmed } from '../analytics';
import { directDebitSetup } from './newDirectDebit';

export function useConfirmDirectDebit(directDebit: DirectDebitInput) {
  const { replace } = useNavigation();
  const trackConfirmed = useTrackDirectDebitDetailsConfirmed();
  // The account's id must match the one `useCurrentPaymentMethod` looks up, or the new Direct
  // Debit wouldn't be found there.
  const { isRunning, run } = useAction(directDebitSetup, useAccount().accountId, {
    leaving: 'held',
    // Replaces this step, so that the way back can't lead to a second confirmation.
    onDone: () => replace(DirectDebitRoutes.SetupSuccess),
  });
  return {
    confirm() {
      trackConfirmed();
      run(directDebit);
    },
    setupPending: isRunning,
  };
}
