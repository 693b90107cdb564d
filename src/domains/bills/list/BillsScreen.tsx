import { NavigationContainer } from '@/components/navigation-container';
import { NetworkError, ResponseHandler } from '@/components/response-handler';
import { Bills } from './Bills';
import { useBills } from './useBills';

const loading = { title: 'Loading your bills' };

export function BillsScreen() {
  const { billList, account, balance, dueBalancePence, askAgain, ...known } = useBills();
  return (
    <NavigationContainer title="Bills" scrollable={false} fullWidth>
      <ResponseHandler data={billList} {...loading}>
        <ResponseHandler data={account} {...loading}>
          <ResponseHandler data={balance} {...loading}>
            {dueBalancePence === undefined ? (
              <NetworkError onTryAgain={askAgain} />
            ) : (
              <Bills {...known} dueBalancePence={dueBalancePence} />
            )}
          </ResponseHandler>
        </ResponseHandler>
      </ResponseHandler>
    </NavigationContainer>
  );
}
