import { useRouteParams } from '@/core/navigation';
import { useRefreshOnFocus } from '@/components/hooks';
import { NavigationContainer } from '@/components/navigation-container';
import { ResponseHandler } from '@/components/response-handler';
import { WalletMissing } from '../../wallet';
import { MoneyRoutes } from '../routeNames';
import { NoFunds } from './NoFunds';
import { useCashbackWithdrawFundsWalletQuery } from './withdraw.generated';
import { MIN_AMOUNT } from './withdrawalRules';
import { WithdrawalAmount } from './WithdrawalAmount';

/** The first step of a withdrawal: the amount. */
export function WithdrawFunds() {
  const { walletId } = useRouteParams(MoneyRoutes.WithdrawFunds);
  const result = useCashbackWithdrawFundsWalletQuery({
    variables: { walletId },
    context: { withCastleToken: true },
    fetchPolicy: 'network-only',
  });
  useRefreshOnFocus(result);
  const wallet = result.data?.wallet;
  return (
    <NavigationContainer title="Withdraw" scrollable={false}>
      <ResponseHandler data={result} title="Loading your wallet">
        {!wallet ? (
          <WalletMissing />
        ) : wallet.balance.available < MIN_AMOUNT ? (
          <NoFunds balance={wallet.balance.available} />
        ) : (
          <WithdrawalAmount wallet={wallet} />
        )}
      </ResponseHandler>
    </NavigationContainer>
  );
}
