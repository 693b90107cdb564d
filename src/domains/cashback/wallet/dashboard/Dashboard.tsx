import { PageLoader } from '@/components/loading/PageLoader';
import { NavigationContainer } from '@/components/navigation-container';
import { ResponseHandler } from '@/components/response-handler';
import { DashboardScreen } from './DashboardScreen';
import { useDashboard } from './useDashboard';

/** The first page of the Cashback tab. Most customers are led on to their only wallet. */
export function Dashboard() {
  const { account, queries, wallets, verification, isLeaving } = useDashboard();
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
