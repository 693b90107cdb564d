/*
 * Connects useWalletDashboard to the page: the queries go to ResponseHandler, the wallets and the
 * verification state to DashboardScreen. While the hook reports that the customer is leaving, a
 * loader takes the place of the list.
 */
import { PageLoader } from '@/components/loading/PageLoader';
import { NavigationContainer } from '@/components/navigation-container';
import { ResponseHandler } from '@/components/response-handler';
import { DashboardScreen } from './DashboardScreen';
import { useWalletDashboard } from './useWalletDashboard';

/** The first page of the Cashback tab. Customers with a single wallet are redirected to it. */
export function Dashboard() {
  const { account, queries, wallets, verification, isLeaving } = useWalletDashboard();
  // Names what is still awaited: the account first, and the wallets once its data is there.
  const title = account.data ? 'Loading your wallets' : 'Loading your account';
  return (
    <NavigationContainer title="Cashback">
      <ResponseHandler data={queries} title={title}>
        {isLeaving ? (
          <PageLoader title="Processing your account" />
        ) : (
          <DashboardScreen wallets={wallets} verification={verification} />
        )}
      </ResponseHandler>
    </NavigationContainer>
  );
}
