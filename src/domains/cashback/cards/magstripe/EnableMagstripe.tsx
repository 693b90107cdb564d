/*
 * Connects the route to the magstripe flow: it loads the refused payment through useMagstripe and
 * shows the enabling screen, or a notice if the API returns no such payment.
 */
import { useRouteParams } from '@/core/navigation';
import { NavigationContainer } from '@/components/navigation-container';
import { ResponseHandler } from '@/components/response-handler';
import { Missing } from '../../wallet';
import { CardsRoutes } from '../routeNames';
import { MagstripeEnableScreen } from './MagstripeEnableScreen';
import { useMagstripe } from './useMagstripe';

/** Offers to enable swipe and manual entry payments after one was refused. */
export function EnableMagstripe() {
  const { transactionId, walletId } = useRouteParams(CardsRoutes.MagstripeEnable);
  // What remains in enabling is hasFailed, enable and isEnabling, the other props of
  // MagstripeEnableScreen, so a field added to the hook is passed on too.
  const { transaction, transactionResponse, ...enabling } = useMagstripe(transactionId, walletId);
  return (
    <NavigationContainer title="Payment blocked">
      <ResponseHandler data={transactionResponse} title="Loading your transaction">
        {transaction ? (
          <MagstripeEnableScreen transaction={transaction} {...enabling} />
        ) : (
          <Missing what="payment" />
        )}
      </ResponseHandler>
    </NavigationContainer>
  );
}
