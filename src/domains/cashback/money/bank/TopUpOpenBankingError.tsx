/*
 * Tells the customer that the top-up failed and leads back to the choice of a payment method.
 */
import { useNavigation, useRouteParams } from '@/core/navigation';
import { ErrorScreen } from '@/components/error-screen/ErrorScreen';
import { NavigationContainer } from '@/components/navigation-container';
import { MoneyRoutes } from '../routeNames';

export function TopUpOpenBankingError() {
  const { walletId, amount } = useRouteParams(MoneyRoutes.TopUpOpenBankingError);
  const { popTo } = useNavigation();
  // Serves both the header's back action and the button, and hands over the wallet and amount so
  // that nothing has to be entered again.
  const chooseAgain = () => popTo(MoneyRoutes.TopUpMethod, { walletId, amount });
  return (
    <NavigationContainer title="Top up" scrollable={false} onGoBack={chooseAgain}>
      <ErrorScreen
        description="Sorry, we’re having some technical issues. Please try again."
        CTAButtonLabel="Back"
        onRetry={chooseAgain}
      />
    </NavigationContainer>
  );
}
