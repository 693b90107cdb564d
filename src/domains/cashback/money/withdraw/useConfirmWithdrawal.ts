import { captureException } from '@/core/crash';
import { client } from '@/core/graphql/client';
import { isRefused } from '@/core/graphql/isRefused';
import { GlobalModalRoutes, useNavigation, useRouteParams } from '@/core/navigation';
import { useConnection } from '@/core/platform/network';
import { useIsOpen } from '@/components/hooks';
import { once, useHeldRequest } from '@/components/payments';
import { WalletRoutes } from '../../wallet/routeNames';
import { MoneyRoutes } from '../routeNames';
import { CashbackWithdrawFundsExecuteRefundDocument } from './withdraw.generated';
import {
  askToWithdrawAgain,
  isLastWithdrawalUnconfirmed,
  sayWithdrawalUnconfirmed,
  setWithdrawalUnconfirmed,
  WithdrawalError,
} from './withdrawal';

/** Executes a withdrawal once, however often the button is pressed. */
export function useConfirmWithdrawal() {
  const { walletId, withdrawalAmount, refunds } = useRouteParams(MoneyRoutes.ConfirmWithdrawFunds);
  const { navigate, popTo, replace } = useNavigation();
  const { isConnected } = useConnection();
  const isOpen = useIsOpen();

  const execute = () =>
    client.mutate({
      mutation: CashbackWithdrawFundsExecuteRefundDocument,
      variables: {
        input: {
          walletId,
          amountInPence: withdrawalAmount,
          refunds: refunds.map(({ topupId, amountInPence }) => ({ topupId, amountInPence })),
        },
      },
      ...once({ withCastleToken: true }),
    });

  const [send, isRunning] = useHeldRequest(async () => {
    const wasUnconfirmed = isLastWithdrawalUnconfirmed();
    setWithdrawalUnconfirmed(true);
    try {
      await execute();
      // If the app lock has closed the screen, the customer doesn't see the success. The withdrawal then stays
      // unconfirmed.
      if (isOpen.current) setWithdrawalUnconfirmed(false);
      return () => replace(MoneyRoutes.WithdrawFundsSuccess, { walletId, amountInPence: withdrawalAmount });
    } catch (error) {
      captureException(error, {
        tags: { namespace: 'cashback' },
        contexts: { extra: { value: withdrawalAmount, walletId } },
      });
      if (!isRefused(error)) {
        return () => {
          popTo(WalletRoutes.WalletDetails, { walletId });
          void sayWithdrawalUnconfirmed(withdrawalAmount);
        };
      }
      // An earlier unconfirmed withdrawal stays unconfirmed if this one is refused.
      setWithdrawalUnconfirmed(wasUnconfirmed);
      return () => replace(MoneyRoutes.WithdrawFundsError, { walletId, type: WithdrawalError.Fatal });
    }
  });

  return {
    withdrawalAmount,
    refunds,
    isRunning,
    async withdraw() {
      if (isConnected === false) navigate(GlobalModalRoutes.NoInternetConnectionScreen);
      else if (!isLastWithdrawalUnconfirmed() || (await askToWithdrawAgain())) await send();
    },
  };
}
