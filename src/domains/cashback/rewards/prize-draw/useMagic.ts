/*
 * Gathers what the prize draw page shows: the winners of the last draw, the total of all wins and
 * the biggest winners, the latter two for a period the customer picks. Picking a period reports it
 * to analytics and changes the variables of its query, which loads the new figures. A new draw
 * date renews the total and the biggest winners, while a manual refresh asks for all three at
 * once.
 */
import { useState } from 'react';
import { FeatureId, useBooleanFlagValue } from '@/core/flags';
import { usePromiseState, useRefreshOnFocus } from '@/components/hooks';
import { cashbackCardCustomerEntity } from '../../shared/analytics';
import {
  useTrackCashbackMagicBiggestWinnersChanged,
  useTrackCashbackMagicTotalWinningsChanged,
} from '../analytics';
import { useAnswerFor, usePeriod } from '../usePeriod';
import { getTopWinnersFromDate, getTotalsFromDate, TopWinnersDateRange, TotalsDateRange } from './dateRanges';
import {
  useInsightsMagicWinnersQuery,
  useInsightsTopMagicWinnersBetweenDatesQuery,
  useInsightsTotalMagicCashbackBetweenDatesQuery,
} from './prizeDraw.generated';
import { useNextDraw } from './useNextDraw';

/**
 * Keyed by the values of the date ranges, so a new range needs an entry here before `setDays`
 * compiles.
 */
const DAYS = { 0: 'ALL_TIME', 7: '7', 30: '30' } as const;
const MONTHS = { 0: 'ALL_TIME', 3: '3', 6: '6' } as const;

export function useMagic(walletId: string) {
  const about = { contexts: [cashbackCardCustomerEntity({ wallet_id: walletId })] };
  const trackTotals = useTrackCashbackMagicTotalWinningsChanged();
  const trackWinners = useTrackCashbackMagicBiggestWinnersChanged();
  const hasBiggestWinners = useBooleanFlagValue(FeatureId.CASHBACK_MAGIC_BIGGEST_WINNERS, true);

  const winners = useInsightsMagicWinnersQuery({ fetchPolicy: 'network-only' });
  const [days, setDays] = useState<TotalsDateRange>(TotalsDateRange.ALL_TIME);
  // The start is midnight, so the variable stays the same from one render to the next within a
  // day.
  const totals = useInsightsTotalMagicCashbackBetweenDatesQuery({
    variables: { fromDate: getTotalsFromDate(days) },
    fetchPolicy: 'network-only',
  });
  // Both ends of this period derive from `period.now`. Reading the clock during render would
  // change `toDate`, and so the query, each time.
  const period = usePeriod<TopWinnersDateRange>(TopWinnersDateRange.ALL_TIME);
  const topWinners = useAnswerFor(
    period,
    useInsightsTopMagicWinnersBetweenDatesQuery({
      variables: {
        fromDate: getTopWinnersFromDate(period.range, period.now),
        toDate: new Date(period.now).toISOString(),
      },
      skip: !hasBiggestWinners,
      fetchPolicy: 'network-only',
    }),
  );

  useRefreshOnFocus(winners, totals);
  const { drawDate } = winners.data?.cbcInsightsMagicWinners ?? {};
  useNextDraw(drawDate, async () => {
    // A failure must not reach `useNextDraw`: it sets its next timer only after this promise
    // resolves, so a rejection would end the polling.
    const answer = await winners.refetch().catch(() => undefined);
    const latest = answer?.data?.cbcInsightsMagicWinners?.drawDate;
    // The other figures change only with a new draw.
    if (latest && latest !== drawDate) await Promise.allSettled([totals.refetch(), topWinners.refetch()]);
  });
  // `allSettled` doesn't reject if a request fails, and it waits for the slowest of the three.
  const [refresh, refreshing] = usePromiseState(() =>
    Promise.allSettled([winners.refetch(), topWinners.refetch(), totals.refetch()]),
  );

  return {
    winners,
    totals,
    days,
    setDays: (range: TotalsDateRange) => {
      trackTotals({ day_range_selected: DAYS[range] }, about);
      setDays(range);
    },
    topWinners: hasBiggestWinners ? topWinners : undefined,
    months: period.range,
    setMonths: (range: TopWinnersDateRange) => {
      trackWinners({ month_range_selected: MONTHS[range] }, about);
      period.choose(range);
    },
    refresh,
    refreshing,
  };
}
