/*
 * Connects the confirmation button to the withdrawal action, and the action's end to the outcome
 * handler.
 */
import { useRouteParams } from '@/core/navigation';
import { useAction } from '@/components/actions';
import { usePayButton } from '@/components/payments';
import { MoneyRoutes } from '../routeNames';
import { withdrawals } from '../walletPayments';
import { useWithdrawalOutcome } from './useWithdrawalOutcome';
import { withdrawal } from './withdrawal';

export function useConfirmWithdrawal() {
  const { walletId, withdrawalAmount, refunds } = useRouteParams(MoneyRoutes.ConfirmWithdrawFunds);
  const onEnd = useWithdrawalOutcome();
  const { isRunning, run } = useAction(withdrawal, walletId, { leaving: 'held', onEnd });
  // The refunds were computed for exactly this amount, so the two must be passed on together and
  // unchanged.
  const start = () => run({ walletId, amountInPence: withdrawalAmount, refunds });
  const [withdraw] = usePayButton(withdrawals, walletId, start);
  return { withdrawalAmount, refunds, isRunning, withdraw };
}
