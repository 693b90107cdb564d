/*
 * Shows what the customer earned in cashback over the previous calendar year, on a card that can
 * be dismissed. `YearlyEarnings` decides from a feature flag and a stored closing date whether
 * there is a card at all. Only then is `LastYear` mounted, which works out the period, runs the
 * query and keeps it fresh on focus. The query hook sits in the inner component, so a hidden card
 * sends no request.
 */
import { View } from 'react-native';
import { FeatureId, useBooleanFlagValue } from '@/core/flags';
import { now } from '@/core/platform/clock';
import { ukTime } from '@/components/formatters/ukTime';
import { useRefreshOnFocus } from '@/components/hooks';
import { Card, DynamicValue, makeDynamicStyles, Pressable, Typography } from '@/design-system/first';
import { CloseSmallIcon } from '@/design-system/icons';
import { SavingsIllustration } from '@/design-system/illustrations';
import { colorsCommon, colorsDark } from '@/design-system/tokens';
import { CardResponse } from '../CardResponse';
import { useCashbackYearlyEarned } from '../rewardsPreferences';
import { formatEarnings } from './InsightCard';
import { useCbcInsightsTotalEarnedCashbackInPenceQuery } from './insights.generated';

export const TEST = {
  SCREEN: 'cashback-insights-yearly-earnings',
  CLOSE: 'cashback-insights-yearly-earnings-close',
};

/** The last calendar year, in UK time. */
const lastYear = (moment = now()) => ({
  from: ukTime(moment, (clock) => clock.startOf('year').subtract(1, 'year')),
  to: ukTime(moment, (clock) => clock.startOf('year')).subtract(1, 'millisecond'),
});

/** Last year's cashback. The customer can close the card for good. */
export function YearlyEarnings() {
  const isOffered = useBooleanFlagValue(FeatureId.CASHBACK_INSIGHTS_YEARLY_EARNINGS, true);
  // A date means closed, and no value means still open. Closing stores the present time, and
  // nothing here sets the value back.
  const [closedAt, setClosedAt] = useCashbackYearlyEarned();
  return isOffered && !closedAt ? <LastYear onDismiss={() => setClosedAt(new Date(now()))} /> : null;
}

function LastYear({ onDismiss }: { onDismiss: () => void }) {
  const styles = useStyles();
  // This runs on each render, yet gives the same two instants throughout a year, so the query
  // variables stay equal. At any time in 2027 they span 1 January 2026 00:00 to 31 December 2026
  // 23:59:59.999. The end stops a millisecond short of the new year so that both bounds belong to
  // the same year.
  const { from, to } = lastYear();
  const result = useCbcInsightsTotalEarnedCashbackInPenceQuery({
    variables: { from: from.toISOString(), to: to.toISOString() },
  });
  useRefreshOnFocus(result);
  const total = result.data?.cbcInsightsTotalEarnedCashbackInPence;
  return (
    <Card testID={TEST.SCREEN} style={styles.card}>
      <View style={styles.picture}>
        <SavingsIllustration />
      </View>
      <Typography variant="h5" role="heading" style={styles.text}>
        Yearly earnings
      </Typography>
      <Typography style={styles.text}>{from.year()}</Typography>
      <View style={styles.amount}>
        <CardResponse inline data={result}>
          <Typography variant="h2" style={styles.text}>
            {formatEarnings(total?.amountInPence)}
          </Typography>
        </CardResponse>
      </View>
      <Pressable
        testID={TEST.CLOSE}
        aria-label="Close yearly earnings"
        hitSlop={14}
        onPress={onDismiss}
        style={styles.close}
      >
        <CloseSmallIcon size={16} color={styles.text.color} />
      </Pressable>
    </Card>
  );
}

/**
 * The text is white in both modes because the card's background is dark in both. The close icon
 * takes its colour from `text` too.
 */
const useStyles = makeDynamicStyles((theme) => ({
  card: {
    overflow: 'hidden',
    minHeight: 136,
    backgroundColor: DynamicValue<string, string>(colorsCommon.brandPrimaryPurple, colorsDark.grey175),
  },
  picture: { position: 'absolute', right: 0, bottom: 0 },
  text: { color: colorsCommon.brandWhite },
  amount: { alignItems: 'flex-start', marginTop: 'auto', paddingTop: theme.spacing(2) },
  close: { position: 'absolute', top: theme.spacing(2), right: theme.spacing(2) },
}));
