/*
 * Chooses what a customer sees when they come to enter a top-up amount, from the wallet query and
 * one feature flag. A missing wallet, a missing allowance and a reached limit each get their own
 * view, and a wallet that passes these checks gets a form. The allowance is checked before
 * rangeOf, so that a missing limit offers a retry and isn't shown as a limit that is reached.
 */
import { FeatureId, useBooleanFlagValue } from '@/core/flags';
import { useRouteParams } from '@/core/navigation';
import { NavigationContainer } from '@/components/navigation-container';
import { NetworkError, ResponseHandler } from '@/components/response-handler';
import { WalletMissing } from '../../wallet';
import { MoneyRoutes } from '../routeNames';
import { TopUpForm } from './TopUpForm';
import { TopUpFormInput } from './TopUpFormInput';
import { TopUpLimitReached } from './TopUpLimitReached';
import { rangeOf, useTopUpWallet } from './useTopUpWallet';

/** The first step of a top-up: the amount. */
export function TopUpWallet() {
  const result = useTopUpWallet(useRouteParams(MoneyRoutes.TopUpWallet).walletId);
  const isTyped = useBooleanFlagValue(FeatureId.CASHBACK_FINANCE_INPUT_ENABLED, false);
  const wallet = result.data?.wallet;
  // Both forms take the same wallet prop, so they must stay interchangeable.
  const Form = isTyped ? TopUpFormInput : TopUpForm;
  return (
    <NavigationContainer title="Top up" scrollable={false}>
      <ResponseHandler data={result} title="Loading your wallet">
        {!wallet ? (
          <WalletMissing />
        ) : !wallet.topUpAllowance ? (
          <NetworkError onTryAgain={() => void result.refetch().catch(() => {})} />
        ) : rangeOf(wallet).isLimitReached ? (
          <TopUpLimitReached walletId={wallet.id} />
        ) : (
          <Form wallet={wallet} />
        )}
      </ResponseHandler>
    </NavigationContainer>
  );
}
