/*
 * Turns the reported status of a withdrawal into a navigation step. A success or error screen
 * takes the place of the current one, an unconfirmed withdrawal leads back to the wallet's
 * details, and an unsent one leaves the customer where they are.
 */
import type { Outcome } from '@/core/graphql/changes';
import { useNavigation } from '@/core/navigation';
import { WalletRoutes } from '../../wallet/routeNames';
import { MoneyRoutes } from '../routeNames';
import type { Withdrawal } from './withdrawal';
import { WithdrawalError } from './withdrawalRules';

/** Says where each outcome of a withdrawal leads. */
export function useWithdrawalOutcome() {
  const { popTo, replace } = useNavigation();
  return (outcome: Outcome<Withdrawal>) => {
    const { walletId, amountInPence } = outcome.input;
    switch (outcome.status) {
      case 'done':
        return replace(MoneyRoutes.WithdrawFundsSuccess, { walletId, amountInPence });
      case 'refused':
        return replace(MoneyRoutes.WithdrawFundsError, { walletId, type: WithdrawalError.Fatal });
      // Customers read wherever they are that a withdrawal isn't confirmed.
      case 'unconfirmed':
        return popTo(WalletRoutes.WalletDetails, { walletId });
      case 'unsent':
        return undefined;
      default:
        // Stops compiling as soon as `Outcome` gains a status without a case above.
        return outcome satisfies never;
    }
  };
}
