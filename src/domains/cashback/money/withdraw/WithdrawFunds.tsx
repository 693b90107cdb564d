/*
 * Loads the wallet and chooses between a notice that it is missing, one that the balance is too
 * low, and the amount form. `ResponseHandler` receives the query's result and wraps all three. The
 * screen also watches the withdrawal action, to replace a form whose withdrawal is done.
 */
import { useState } from 'react';
import { useRouteParams } from '@/core/navigation';
import { useAction } from '@/components/actions';
import { useRefreshOnFocus } from '@/components/hooks';
import { NavigationContainer } from '@/components/navigation-container';
import { ResponseHandler } from '@/components/response-handler';
import { WalletMissing } from '../../wallet';
import { MoneyRoutes } from '../routeNames';
import { NoFunds } from './NoFunds';
import { useCashbackWithdrawFundsWalletQuery } from './withdraw.generated';
import { withdrawal } from './withdrawal';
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
  // The browser's Back leads here from a finished withdrawal. The form then begins anew.
  const { state } = useAction(withdrawal, walletId);
  // `count` is the form's key. When it rises from 0 to 1, React drops the old form with its amount
  // and mounts a new one.
  const [finished, setFinished] = useState({ input: {}, count: 0 });
  // Inputs are compared by identity, so a finished withdrawal is counted once, and the initial
  // empty object matches none. Setting state during rendering is allowed here because the stored
  // input makes the condition false on the next pass. Without storing it, the screen would render
  // endlessly.
  if (state.status === 'done' && state.input !== finished.input) {
    setFinished({ input: state.input, count: finished.count + 1 });
  }
  return (
    <NavigationContainer title="Withdraw" scrollable={false}>
      <ResponseHandler data={result} title="Loading your wallet">
        {!wallet ? (
          <WalletMissing />
        ) : wallet.balance.available < MIN_AMOUNT ? (
          <NoFunds balance={wallet.balance.available} />
        ) : (
          <WithdrawalAmount key={finished.count} wallet={wallet} />
        )}
      </ResponseHandler>
    </NavigationContainer>
  );
}
