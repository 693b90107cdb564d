/*
 * Loads the bills and hands them to Bills once the bills and the balance are both known.
 */
import { NavigationContainer } from '@/components/navigation-container';
import { ResponseHandler } from '@/components/response-handler';
import { Bills } from './Bills';
import { useBills } from './useBills';

export function BillsScreen() {
  // A balance of 0 is valid, so it is compared with undefined and not just tested for truth. The
  // container doesn't scroll because Bills brings its own scrolling content.
  const { results, bills, dueBalancePence, ...customer } = useBills();
  return (
    <NavigationContainer title="Bills" scrollable={false} fullWidth>
      <ResponseHandler data={results} title="Loading your bills">
        {bills && dueBalancePence !== undefined && (
          <Bills {...customer} bills={bills} dueBalancePence={dueBalancePence} />
        )}
      </ResponseHandler>
    </NavigationContainer>
  );
}
