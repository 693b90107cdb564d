/*
 * Shows a single weekly or monthly top-up, found by the id in the route, and lets the customer
 * pause or cancel it. The query's result goes to `useTopUpDetails` together with the mutations for
 * scheduled top-ups, and what comes back is spread into `TopUpDetails`. The cards are loaded
 * alongside, and the screen waits for both results.
 */
import { CbcScheduledTopupType } from '@/app/graphql/schema.generated';
import { useRouteParams } from '@/app/navigation';
import { useRefreshOnFocus } from '@/components/hooks';
import { NavigationContainer } from '@/components/navigation-container';
import { ResponseHandler } from '@/components/response-handler';
import { CashbackRoutes } from '../../routeNames';
import { Fact } from '../components/Fact';
import { usePaymentMethods } from '../payment-card/usePaymentMethods';
import {
  CbcCancelScheduledTopupDocument,
  CbcDisableScheduledTopupDocument,
  CbcEnableScheduledTopupDocument,
  useCbcGetScheduledTopupByIdQuery,
} from './autoTopUp.generated';
import { getDayNumberWithOrdinal, getDayOfWeek } from './days';
import { kinds } from './kinds';
import { TopUpDetails } from './TopUpDetails';
import { useTopUpDetails } from './useTopUpDetails';

const changes = {
  enable: CbcEnableScheduledTopupDocument,
  disable: CbcDisableScheduledTopupDocument,
  cancel: CbcCancelScheduledTopupDocument,
};

export function ScheduledTopUpView() {
  const { walletId, scheduledTopUpId: id } = useRouteParams(CashbackRoutes.ScheduledTopUpView);
  const result = useCbcGetScheduledTopupByIdQuery({
    variables: { id },
    context: { withCastleToken: true },
    fetchPolicy: 'network-only',
  });
  useRefreshOnFocus(result);
  const payment = usePaymentMethods();
  const topUp = result.data?.topUp;
  // The hook needs a type in every render, so monthly fills in until the top-up has loaded. The
  // customer doesn't see this, because the details are drawn only once `topUp` exists. The type
  // also decides how `dayNumber` is read: as a day of the week for weekly, and as a numbered day
  // for anything else.
  const type = topUp?.type ?? CbcScheduledTopupType.Monthly;
  const actions = useTopUpDetails({
    walletId,
    id,
    type,
    status: topUp?.status,
    result,
    changes,
    question: 'Please confirm you want to cancel this scheduled top up',
  });
  return (
    <NavigationContainer title="Scheduled top up" scrollable={false}>
      <ResponseHandler data={[result, payment.result]} title="Loading your scheduled top up">
        {topUp && (
          <TopUpDetails {...actions} topUp={topUp} cards={payment.cards} name="scheduled top up">
            <Fact name={kinds[type].trigger}>
              {type === CbcScheduledTopupType.Weekly
                ? getDayOfWeek(topUp.dayNumber)
                : getDayNumberWithOrdinal(topUp.dayNumber)}
            </Fact>
          </TopUpDetails>
        )}
      </ResponseHandler>
    </NavigationContainer>
  );
}
