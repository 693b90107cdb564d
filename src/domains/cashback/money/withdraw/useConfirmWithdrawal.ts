import { GlobalModalRoutes, RootNavigation, useNavigation, useRouteParams } from '@/core/navigation';
import { useConnection } from '@/core/platform/network';
import { useAction } from '@/components/actions';
import { InfoAlert } from '@/components/dialogs';
import { formatPenceToPounds } from '@/components/formatters';
import { usePromiseState } from '@/components/hooks';
import { WalletRoutes } from '../../wallet/routeNames';
import { MoneyRoutes } from '../routeNames';
import { readBalance } from '../walletBalance';
import { askToWithdrawAgain, withdrawal, withdrawalRecord } from './withdrawal';
import { WithdrawalError } from './withdrawalRules';

export function useConfirmWithdrawal() {
  const { walletId, withdrawalAmount, refunds } = useRouteParams(MoneyRoutes.ConfirmWithdrawFunds);
  const { popTo, replace } = useNavigation();
  const { isConnected } = useConnection();

  const { isRunning, run } = useAction(withdrawal, walletId, {
    leaving: 'held',
    onDone(_, { amountInPence }, isEarlier) {
      if (!isEarlier) replace(MoneyRoutes.WithdrawFundsSuccess, { walletId, amountInPence });
      else void InfoAlert(`Your last withdrawal of ${formatPenceToPounds(amountInPence)} was successful.`);
    },
    onRefused: (_, __, isEarlier) =>
      isEarlier || replace(MoneyRoutes.WithdrawFundsError, { walletId, type: WithdrawalError.Fatal }),
    onUnknown: (_, __, isEarlier) => isEarlier || popTo(WalletRoutes.WalletDetails, { walletId }),
  });

  const [withdraw] = usePromiseState(async () => {
    if (isConnected === false) RootNavigation.openOnTop(GlobalModalRoutes.NoInternetConnectionScreen);
    else if (!withdrawalRecord.isLastUnconfirmed() || (await askToWithdrawAgain())) {
      run({ walletId, amountInPence: withdrawalAmount, balance: readBalance(walletId), refunds });
    }
  });

  return { withdrawalAmount, refunds, isRunning, withdraw };
}
