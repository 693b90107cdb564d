/*
 * Shows the customer's best month and the amount earned in it. The query takes no variables, and
 * its result is refreshed through `useRefreshOnFocus`. `Insights` calls the same query to know
 * when this card has loaded.
 */
import { formatPenceToPounds, formatUkDate } from '@/components/formatters';
import { useRefreshOnFocus } from '@/components/hooks';
import { useOTPResponse } from '@/components/response-handler';
import { Typography } from '@/design-system/first';
import { TrophyIcon } from '@/design-system/icons';
import { Figure, InsightCard } from './InsightCard';
import { useCbcInsightsHighestEarningMonthQuery } from './insights.generated';

/** The month with the most cashback. Hidden until there is one. */
export function HighestEarningMonth() {
  const result = useCbcInsightsHighestEarningMonthQuery();
  useRefreshOnFocus(result);
  // There is no `CardResponse` on this card, so the result is handed to `useOTPResponse` directly.
  useOTPResponse({ data: result });
  const month = result.data?.cbcInsightsHighestEarningMonth;
  // Missing data, whether still loading or failed, hides the card too.
  if (!month) return null;
  return (
    <InsightCard
      title="Highest monthly cashback"
      subtitle={<Typography variant="small">Earned in {formatUkDate(month.date, 'MMMM YYYY')}</Typography>}
    >
      <Figure icon={TrophyIcon}>
        <Typography variant="h1">{formatPenceToPounds(month.cashbackEarnedInPence)}</Typography>
      </Figure>
    </InsightCard>
  );
}
