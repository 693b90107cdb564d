import { GlobalModalRoutes, useNavigation, useRouteParams } from '@/core/navigation';
import { useConnection } from '@/core/platform/network';
import { useAction } from '@/components/actions';
import { InfoAlert } from '@/components/dialogs';
import { formatPenceToPounds } from '@/components/formatters';
import { WalletRoutes } from '../../wallet/routeNames';
import { MoneyRoutes } from '../routeNames';
import { readBalance } from '../walletBalance';
import { askToWithdrawAgain, withdrawal, withdrawalRecord } from './withdrawal';
import { WithdrawalError } from './withdrawalRules';

export function useConfirmWithdrawal() {
  const { walletId, withdrawalAmount, refunds } = useRouteParams(MoneyRoutes.ConfirmWithdrawFunds);
  const { navigate, popTo } = useNavigation();
  const { isConnected } = useConnection();

  // Puts the wallet beneath the next screen, so that no way back leads into the finished withdrawal.
  const backToWallet = () => popTo(WalletRoutes.WalletDetails, { walletId });
  const { isRunning, run } = useAction(withdrawal, walletId, {
    leaving: 'held',
    onDone(_, { amountInPence }, isEarlier) {
      if (isEarlier) {
        void InfoAlert(`Your last withdrawal of ${formatPenceToPounds(amountInPence)} was successful.`);
        return;
      }
      backToWallet();
      navigate(MoneyRoutes.WithdrawFundsSuccess, { walletId, amountInPence });
    },
    onRefused(_, __, isEarlier) {
      if (isEarlier) return;
      backToWallet();
      navigate(MoneyRoutes.WithdrawFundsError, { walletId, type: WithdrawalError.Fatal });
    },
    onUnknown: (_, __, isEarlier) => isEarlier || backToWallet(),
  });

  return {
    withdrawalAmount,
    refunds,
    isRunning,
    async withdraw() {
      if (isConnected === false) navigate(GlobalModalRoutes.NoInternetConnectionScreen);
      else if (!withdrawalRecord.isLastUnconfirmed() || (await askToWithdrawAgain())) {
        run({ walletId, amountInPence: withdrawalAmount, balance: readBalance(walletId), refunds });
      }
    },
  };
}
