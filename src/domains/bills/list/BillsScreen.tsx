import { NavigationContainer } from '@/components/navigation-container';
import { NetworkError, ResponseHandler } from '@/components/response-handler';
import { Bills } from './Bills';
import { useBills } from './useBills';

export function BillsScreen() {
  const { results, dueBalancePence, askAgain, ...known } = useBills();
  return (
    <NavigationContainer title="Bills" scrollable={false} fullWidth>
      <ResponseHandler data={results} title="Loading your bills">
        {dueBalancePence === undefined ? (
          <NetworkError onTryAgain={askAgain} />
        ) : (
          <Bills {...known} dueBalancePence={dueBalancePence} />
        )}
      </ResponseHandler>
    </NavigationContainer>
  );
}
