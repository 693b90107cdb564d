/*
 * Shows a single low balance top-up, found by the id in the route, and lets the customer pause or
 * cancel it. The query's result feeds both the display and `useTopUpDetails`, whose flags and
 * actions are spread into `TopUpDetails`. The threshold is passed as a child, since it is the one
 * fact particular to this kind.
 */
import { useRouteParams } from '@/app/navigation';
import { formatPenceToPounds } from '@/components/formatters';
import { useRefreshOnFocus } from '@/components/hooks';
import { NavigationContainer } from '@/components/navigation-container';
import { ResponseHandler } from '@/components/response-handler';
import { CashbackRoutes } from '../../routeNames';
import { Fact } from '../components/Fact';
import { usePaymentMethods } from '../payment-card/usePaymentMethods';
import {
  CbcCancelLowBalanceTopupDocument,
  CbcDisableLowBalanceTopupDocument,
  CbcEnableLowBalanceTopupDocument,
  useCbcGetLowBalanceTopupByIdQuery,
} from './autoTopUp.generated';
import { LOW_BALANCE } from './kinds';
import { TopUpDetails } from './TopUpDetails';
import { useTopUpDetails } from './useTopUpDetails';

/**
 * The mutations for this kind, which the shared hook receives from here because it also serves
 * scheduled top-ups.
 */
const changes = {
  enable: CbcEnableLowBalanceTopupDocument,
  disable: CbcDisableLowBalanceTopupDocument,
  cancel: CbcCancelLowBalanceTopupDocument,
};

export function LowBalanceTopUpView() {
  const { walletId, lowBalanceTopUpId: id } = useRouteParams(CashbackRoutes.LowBalanceTopUpView);
  const result = useCbcGetLowBalanceTopupByIdQuery({
    variables: { id },
    context: { withCastleToken: true },
    fetchPolicy: 'network-only',
  });
  useRefreshOnFocus(result);
  const payment = usePaymentMethods();
  // Undefined until the query has answered. The hook below still has to run in every render, so it
  // must accept a missing status, while the details wait for the top-up.
  const topUp = result.data?.topUp;
  const actions = useTopUpDetails({
    walletId,
    id,
    type: LOW_BALANCE,
    status: topUp?.status,
    result,
    changes,
    question: 'Please confirm you want to cancel this below balance top up',
  });
  return (
    <NavigationContainer title="Low balance top up" scrollable={false}>
      <ResponseHandler data={[result, payment.result]} title="Loading your low balance top up">
        {topUp && (
          <TopUpDetails {...actions} topUp={topUp} cards={payment.cards} name="low balance top up">
            <Fact name="When balance falls below">{formatPenceToPounds(topUp.threshold)}</Fact>
          </TopUpDetails>
        )}
      </ResponseHandler>
    </NavigationContainer>
  );
}
