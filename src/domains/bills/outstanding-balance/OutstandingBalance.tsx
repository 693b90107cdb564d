/*
 * Shows the overdue balance or, once the customer chooses to pay outside the app's form, the
 * billing page of the account web app in its place. The hook holds the state and the actions, and
 * ResponseHandler picks between loading, error and content.
 */
import { buildSettings } from '@/core/buildSettings';
import { NavigationContainer } from '@/components/navigation-container';
import { NetworkError, ResponseHandler } from '@/components/response-handler';
import { WebScreen } from '@/components/web-screen';
import { OutstandingBalanceBody } from './OutstandingBalanceBody';
import { useOutstandingBalance } from './useOutstandingBalance';

/** Customers in arrears get the help even if their balance can't be loaded. */
const Unknown = ({ onTryAgain }: { onTryAgain: () => void }) => (
  <>
    <NetworkError onTryAgain={onTryAgain} />
    <OutstandingBalanceBody />
  </>
);

/** The overdue balance, with a way to pay it and with help. */
export function OutstandingBalance() {
  const { result, overduePence, payNow, isBillingPageOpen, closeBillingPage } = useOutstandingBalance();
  // The page replaces the whole screen without a navigation, so going back has to run
  // closeBillingPage, which also refreshes the balance.
  if (isBillingPageOpen) {
    return (
      <WebScreen
        title="Pay now"
        uri={`${buildSettings.accountWebUrl}/billing`}
        isPayment
        onGoBack={closeBillingPage}
      />
    );
  }
  // Only undefined keeps the body out. A balance of 0 is still shown.
  return (
    <NavigationContainer title="Outstanding balance">
      <ResponseHandler data={result} title="Loading your balance..." errorComponent={Unknown}>
        {overduePence !== undefined && (
          <OutstandingBalanceBody overduePence={overduePence} onPayNow={payNow} />
        )}
      </ResponseHandler>
    </NavigationContainer>
  );
}
