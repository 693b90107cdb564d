/*
 * Shows the customer's average monthly cashback over the last 3, 6 or 12 months. The selected
 * range and its reference time come from `usePeriod` and become the query's bounds. The result
 * then passes through `useAnswerFor` to `CardResponse`, which replaces the amount while there is
 * none to show.
 */
import { ukTime } from '@/components/formatters/ukTime';
import { Typography } from '@/design-system/first';
import { CalendarIcon } from '@/design-system/icons';
import { useTrackCashbackInsightsAverageMonthlyCashbackSelectionChanged } from '../analytics';
import { CardResponse } from '../CardResponse';
import { monthsBefore } from '../monthsBefore';
import { useAnswerFor, usePeriod } from '../usePeriod';
import { Figure, InsightCard, formatEarnings } from './InsightCard';
import { useCbcInsightsAverageMonthlyCashbackInPenceQuery } from './insights.generated';
import { MonthRange, type Months } from './MonthRange';
import { useWalletEntity } from './useWalletEntity';

export const TEST = { SCREEN: 'cashback-insights-average-monthly' };

export function AverageMonthlyCashback() {
  const { about } = useWalletEntity();
  const track = useTrackCashbackInsightsAverageMonthlyCashbackSelectionChanged();
  // Starts with 3 months. That first range isn't tracked here, unlike the one in
  // `useTopRetailPartners`.
  const period = usePeriod<Months>(3);
  const { range, now, choose } = period;
  const result = useAnswerFor(
    period,
    useCbcInsightsAverageMonthlyCashbackInPenceQuery({
      variables: { from: monthsBefore(now, range).format(), to: ukTime(now).format() },
      context: { withCastleToken: true },
    }),
  );
  // Tracks the argument and not `range`, which still holds the former value in this render: going
  // from 3 to 12 sends 12.
  const handleToggleChange = (months: Months) => {
    track({ month_range_selected: months }, about);
    choose(months);
  };
  // The range buttons stand outside `CardResponse`, so they remain usable while the amount loads
  // or has failed.
  return (
    <InsightCard testID={TEST.SCREEN} title="Average monthly cashback">
      <MonthRange value={range} onChange={handleToggleChange} />
      <Figure icon={CalendarIcon}>
        <CardResponse inline data={result}>
          <Typography variant="h2">
            {formatEarnings(result.data?.cbcInsightsAverageMonthlyCashbackInPence)}
          </Typography>
        </CardResponse>
      </Figure>
    </InsightCard>
  );
}
