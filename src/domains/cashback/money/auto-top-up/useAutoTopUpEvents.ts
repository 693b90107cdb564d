/*
 * Gathers the tracking hooks of the form into one object of plain functions, with the wallet and
 * the kind already filled in. Callers pass just the value that changed. The customer goes along
 * with each event as a context, and `about` adds the top-up's entity where the event concerns an
 * amount or the card.
 */
import { CbcScheduledTopupType } from '@/core/graphql/schema.generated';
import { cashbackCardCustomerEntity } from '../../shared/analytics';
import {
  cashbackCardAutoTopupEntity,
  useTrackCashbackAutoTopupAddAmountChanged,
  useTrackCashbackAutoTopupAddDayChanged,
  useTrackCashbackAutoTopupAddErrorMessageViewed,
  useTrackCashbackAutoTopupAddLowBalancePageViewed,
  useTrackCashbackAutoTopupAddMonthlyPageViewed,
  useTrackCashbackAutoTopupAddPaymentMethodChanged,
  useTrackCashbackAutoTopupAddSubmitted,
  useTrackCashbackAutoTopupAddThresholdChanged,
  useTrackCashbackAutoTopupAddWeeklyPageViewed,
  useTrackCashbackAutoTopupAdded,
} from '../analytics';
import { LOW_BALANCE, type Kind } from './kinds';

/** The analytics events of the form for an automatic top-up. */
export function useAutoTopUpEvents(walletId: string, kind: Kind) {
  const customer = cashbackCardCustomerEntity({ wallet_id: walletId });
  // Without an amount, as in `cardChanged`, the entity carries only the kind.
  const about = (amount?: number) => ({
    contexts: [customer, cashbackCardAutoTopupEntity({ auto_topup_type: kind, amount })],
  });
  // All three hooks run on each render and the kind selects a result afterwards. Calling just the
  // matching hook would break React's rule that hooks run in the same order every time.
  const pageViewed = {
    [LOW_BALANCE]: useTrackCashbackAutoTopupAddLowBalancePageViewed(),
    [CbcScheduledTopupType.Weekly]: useTrackCashbackAutoTopupAddWeeklyPageViewed(),
    [CbcScheduledTopupType.Monthly]: useTrackCashbackAutoTopupAddMonthlyPageViewed(),
  }[kind];
  const amountChanged = useTrackCashbackAutoTopupAddAmountChanged();
  const thresholdChanged = useTrackCashbackAutoTopupAddThresholdChanged();
  const dayChanged = useTrackCashbackAutoTopupAddDayChanged();
  const cardChanged = useTrackCashbackAutoTopupAddPaymentMethodChanged();
  const submitted = useTrackCashbackAutoTopupAddSubmitted();
  const added = useTrackCashbackAutoTopupAdded();
  const errorViewed = useTrackCashbackAutoTopupAddErrorMessageViewed();
  return {
    // Needs no kind in its data, because each kind has its own page event.
    pageViewed: () => pageViewed({}, { contexts: [customer] }),
    amountChanged: (amount: number) => amountChanged({}, about(amount)),
    thresholdChanged: (threshold: number) => thresholdChanged({ threshold }, { contexts: [customer] }),
    // The kind travels in the event's own data here, since the contexts hold only the customer.
    dayChanged: (day: number) => dayChanged({ day, auto_topup_type: kind }, { contexts: [customer] }),
    cardChanged: () => cardChanged({}, about()),
    submitted: (amount: number) => submitted({}, about(amount)),
    added: (amount: number) => added({}, about(amount)),
    errorViewed: (amount: number) => errorViewed({}, about(amount)),
  };
}
