/*
 * Shows the total cashback with the month since which it has been counted, and below it an
 * invitation to refer a friend. The total and the referral code come from separate queries, so a
 * failed referral query leaves the amount in place. The invitation is mounted after the first load
 * of the total, and hides itself if there is no code.
 */
import { View } from 'react-native';
import { useNavigation } from '@/core/navigation';
import { formatUkDate } from '@/components/formatters';
import { isFirstLoad, useRefreshOnFocus } from '@/components/hooks';
import { useOTPResponse } from '@/components/response-handler';
import { Button, DynamicValue, makeDynamicStyles, Typography } from '@/design-system/first';
import { PoundIcon } from '@/design-system/icons';
import { colors, colorsDark } from '@/design-system/tokens';
import { useReferralCodeQuery } from '@/domains/dashboard';
import { IncentivesRoutes } from '@/domains/dashboard/routeNames';
import { useTrackCashbackInsightsRafButtonClicked } from '../analytics';
import { CardResponse } from '../CardResponse';
import { Figure, InsightCard, formatEarnings } from './InsightCard';
import { useCbcInsightsTotalEarnedCashbackInPenceQuery } from './insights.generated';
import { useWalletEntity } from './useWalletEntity';

export const TEST = {
  SCREEN: 'cashback-insights-lifetime',
  TOTAL_EARNED_DATE: 'cashback-insights-total-earned-date',
  REFER_A_FRIEND: 'cashback-insights-refer-a-friend',
};

/** All cashback that the customer has ever earned. */
export function LifetimeCashback() {
  // `Insights` calls this hook too, for the loading state of the section.
  const result = useCbcInsightsTotalEarnedCashbackInPenceQuery();
  useRefreshOnFocus(result);
  // Undefined until there is data. The date is then left out, and `CardResponse` decides what
  // takes the place of the amount.
  const total = result.data?.cbcInsightsTotalEarnedCashbackInPence;
  // An answer without an amount reads "Unavailable" instead of £0. The referral box is kept back
  // during the first load, so that it doesn't show up under a loader.
  return (
    <InsightCard
      testID={TEST.SCREEN}
      title="Lifetime cashback earned"
      subtitle={
        total?.since && (
          <Typography variant="small" testID={TEST.TOTAL_EARNED_DATE}>
            Since {formatUkDate(total.since, 'MMMM YYYY')}
          </Typography>
        )
      }
    >
      <Figure icon={PoundIcon}>
        <CardResponse inline data={result}>
          <Typography variant="h2">{formatEarnings(total?.amountInPence)}</Typography>
        </CardResponse>
      </Figure>
      {!isFirstLoad(result) && <ReferAFriend />}
    </InsightCard>
  );
}

/** Hidden for customers without a referral code. */
function ReferAFriend() {
  const styles = useStyles();
  const { navigate } = useNavigation();
  const { about } = useWalletEntity();
  const track = useTrackCashbackInsightsRafButtonClicked();
  // The same query counts towards the loading state of this section in `Insights`.
  const referral = useReferralCodeQuery();
  // Nothing here renders the state of this query, so its result goes to `useOTPResponse`, whereas
  // the total above has a `CardResponse`.
  useOTPResponse({ data: referral });
  // Loading, failure and a missing code look alike: no box. The hooks must stay above this line.
  if (!referral.data?.referral?.code) return null;
  // The press is tracked before the screen changes. The event is declared without data, hence the
  // empty object.
  const open = () => {
    track({}, about);
    navigate(IncentivesRoutes.ReferAFriend);
  };
  // The reward is fixed text and doesn't come from the referral query, so a change of the offer
  // has to be made here.
  return (
    <View testID={TEST.REFER_A_FRIEND} style={styles.box}>
      <Typography textAlign="center">Help someone else save money.</Typography>
      <Typography textAlign="center">
        Earn{' '}
        <Typography variant="bodyHighlight" style={styles.highlight}>
          £50 off your bill
        </Typography>{' '}
        every time you successfully refer someone to QV.
      </Typography>
      <Button mode="outlined" size="small" onPress={open} style={styles.button}>
        Refer a friend
      </Button>
    </View>
  );
}

/**
 * The border on top separates the invitation from the figure. `alignSelf` keeps the button as wide
 * as its label, where it would otherwise stretch.
 */
const useStyles = makeDynamicStyles((theme) => ({
  box: {
    gap: theme.spacing(1),
    paddingTop: theme.spacing(2),
    borderTopWidth: 1,
    borderTopColor: DynamicValue(colors.grey100, colorsDark.grey300),
  },
  highlight: { color: DynamicValue(colors.purple600, colorsDark.purple700) },
  button: { alignSelf: 'center', marginTop: theme.spacing(1) },
}));
