/*
 * Lists the retail partners with the most cashback for a selectable range, followed by links to
 * the partners and the prize draw. `useTopRetailPartners` holds the range, the query and the
 * tracking; `Insights` calls it and spreads what it returns into the card. A range is tracked when
 * the hook mounts, when the customer selects one and when they press "Try again".
 */
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { useNavigation } from '@/core/navigation';
import { ukTime } from '@/components/formatters/ukTime';
import { Typography } from '@/design-system/first';
import {
  useTrackCashbackInsightsTopRetailPartnersSelectionChanged,
  useTrackCashbackInsightsViewRetailersButtonClicked,
} from '../analytics';
import { CardResponse } from '../CardResponse';
import { monthsBefore } from '../monthsBefore';
import { RewardsRoutes } from '../routeNames';
import { useAnswerFor, usePeriod } from '../usePeriod';
import { DidYouKnow } from './DidYouKnow';
import { InsightCard } from './InsightCard';
import { useCbcInsightsTopRetailPartnersQuery } from './insights.generated';
import { MonthRange, type Months } from './MonthRange';
import { LoadingPartners, NoTransactions, PartnerPlace, PartnerRow, ShortRule } from './partnerRows';
import { useWalletEntity } from './useWalletEntity';

export const TEST = { PARTNERS: 'cashback-insights-top-retailers' };

/** The number of partners on the card. */
const PLACES = 5;

/** The partners at which the customer has earned the most cashback, with a link to all partners. */
export function TopRetailPartners({
  range,
  choose,
  trackRange,
  result,
}: ReturnType<typeof useTopRetailPartners>) {
  const { navigate } = useNavigation();
  const { walletId, about } = useWalletEntity();
  const trackRetailers = useTrackCashbackInsightsViewRetailersButtonClicked();
  // Undefined means that there is no answer yet, and an empty list that nothing was earned in this
  // range. The cases below depend on that difference.
  const partners = result.data?.cbcInsightsTopRetailPartners;

  // Tracks the press first, then opens the list for the same wallet.
  const handleNavigateToRetailers = () => {
    trackRetailers({}, about);
    navigate(RewardsRoutes.Retailers, { walletId });
  };
  // With 5 partners, the one at place 4 is the last row. With 3, no row counts as last, since
  // `PartnerPlace` still follows. An empty list shows `NoTransactions`, and `ShortRule` then
  // separates the links, as it does after an error without data.
  return (
    <InsightCard
      title="Top 5 Retail Partners"
      subtitle={<Typography variant="small">See where you've earned the most cashback</Typography>}
    >
      <MonthRange value={range} onChange={choose} />
      <CardResponse data={result} loadingComponent={LoadingPartners} onTryAgain={() => trackRange(range)}>
        {partners?.length === 0 && <NoTransactions />}
        {partners && partners.length > 0 && (
          <View testID={TEST.PARTNERS}>
            {partners.map((partner, place) => (
              <PartnerRow
                key={partner.retailPartnerId}
                partner={partner}
                place={place}
                isLast={place === partners.length - 1 && partners.length >= PLACES}
              />
            ))}
            {partners.length < PLACES && <PartnerPlace />}
          </View>
        )}
      </CardResponse>
      {!partners?.length && (partners || result.error) && <ShortRule />}
      <DidYouKnow
        navigateToRetailers={handleNavigateToRetailers}
        navigateToMagic={() => navigate(RewardsRoutes.Magic, { walletId })}
      />
    </InsightCard>
  );
}

/**
 * Call it once for the card: the buttons and the query have to share one period.
 */
export function useTopRetailPartners() {
  const { about } = useWalletEntity();
  const track = useTrackCashbackInsightsTopRetailPartnersSelectionChanged();
  const trackRange = (months: Months) => track({ month_range_selected: months }, about);
  const period = usePeriod<Months>(3);
  const { range, now } = period;
  // Wraps the period's own `choose`, so a range can't be selected from the card without being
  // tracked.
  const choose = (months: Months) => {
    trackRange(months);
    period.choose(months);
  };
  // At 14:00 on the 10th, the end is 14:00 on the 11th. Just `to` is moved; the start still counts
  // back from `now`.
  const result = useAnswerFor(
    period,
    useCbcInsightsTopRetailPartnersQuery({
      variables: {
        from: monthsBefore(now, range).toISOString(),
        // Ends a day later, since the latest payments may have the time of the shop's clock.
        to: ukTime(now, (clock) => clock.add(1, 'day')).toISOString(),
      },
      context: { withCastleToken: true },
    }),
  );
  // The initial range is tracked too, although the customer didn't select it.
  const trackFirst = useEffectEvent(() => trackRange(range));
  // The empty list makes this run on mount alone. The effect event reads the current range and
  // `about` without being a dependency; with `range` in the list, a selection would be tracked
  // twice.
  useEffect(() => trackFirst(), []);
  return { range, choose, trackRange, result };
}
