import { useNavigation, useRouteParams } from '@/core/navigation';
import { useAction } from '@/components/actions';
import { usePayButton } from '@/components/payments';
import { WalletRoutes } from '../../wallet/routeNames';
import { MoneyRoutes } from '../routeNames';
import { askToWithdrawAgain, withdrawal } from './withdrawal';
import { WithdrawalError } from './withdrawalRules';

export function useConfirmWithdrawal() {
  const { walletId, withdrawalAmount, refunds } = useRouteParams(MoneyRoutes.ConfirmWithdrawFunds);
  const { popTo, replace } = useNavigation();

  const { isRunning, run } = useAction(withdrawal, walletId, {
    leaving: 'held',
    onDone(_, paid, isEarlier) {
      if (isEarlier) return withdrawal.sayMade(walletId, paid);
      replace(MoneyRoutes.WithdrawFundsSuccess, { walletId, amountInPence: paid.amountInPence });
    },
    onRefused: (_, __, isEarlier) =>
      isEarlier || replace(MoneyRoutes.WithdrawFundsError, { walletId, type: WithdrawalError.Fatal }),
    onUnknown: (_, __, isEarlier) => isEarlier || popTo(WalletRoutes.WalletDetails, { walletId }),
  });

  const start = () => run({ walletId, amountInPence: withdrawalAmount, refunds });
  const [withdraw] = usePayButton(withdrawal, walletId, start, askToWithdrawAgain);

  return { withdrawalAmount, refunds, isRunning, withdraw };
}
