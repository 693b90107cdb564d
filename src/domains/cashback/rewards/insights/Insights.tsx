/*
 * Lays out the insights page: the yearly earnings first, then the other cards as sections in a
 * fixed order. Queries started here tell `Sections` which cards are still in their first load.
 * Monthly cashback and top partners get their results from here as props, while the other cards
 * run their own queries.
 */
import { useAccount } from '@/core/session/state/account';
import { Sections } from '@/components/display';
import { isFirstLoad } from '@/components/hooks';
import { NavigationContainer } from '@/components/navigation-container';
import { makeDynamicStyles, surfaces } from '@/design-system/first';
import { useReferralCodeQuery } from '@/domains/dashboard';
import { useInsightsTotalMagicCashbackBetweenDatesQuery } from '../prize-draw/prizeDraw.generated';
import { AverageMonthlyCashback } from './AverageMonthlyCashback';
import { CashbackMagicWins } from './CashbackMagicWins';
import { HighestEarningMonth } from './HighestEarningMonth';
import { LifetimeCashback } from './LifetimeCashback';
import {
  useCbcInsightsHighestEarningMonthQuery,
  useCbcInsightsTotalEarnedCashbackInPenceQuery,
} from './insights.generated';
import { MonthlyCashback, useMonthlyCashback } from './MonthlyCashback';
import { TopRetailPartners, useTopRetailPartners } from './TopRetailPartners';
import { YearlyEarnings } from './YearlyEarnings';
import { View } from 'react-native';

export const TEST = { SCREEN: 'cashback-insights-screen' };

/**
 * Statistics about the earned cashback. Each card has its own query, so that a failure doesn't affect the others. The
 * queries here are those on which the height of a card depends.
 */
export function Insights() {
  const styles = useStyles();
  const { accountId } = useAccount();
  // Read here just for its loading state. `LifetimeCashback` calls the same hook for the data.
  const lifetime = useCbcInsightsTotalEarnedCashbackInPenceQuery();
  // The lifetime card grows by a referral box if there is a code. Its section therefore counts as
  // loading until this query has answered too, even if the total came first.
  const referral = useReferralCodeQuery();
  const monthly = useMonthlyCashback();
  const highest = useCbcInsightsHighestEarningMonthQuery();
  // Call this hook once and pass on what it returns. It holds the selected range and tracks the
  // first one when mounted, so a second call would have a range of its own and track twice.
  const partners = useTopRetailPartners();
  // Without an account id the query is skipped, and `CashbackMagicWins` renders nothing either.
  const wins = useInsightsTotalMagicCashbackBetweenDatesQuery({ variables: { accountId }, skip: !accountId });
  // The average has no `isLoading`, because its loader and its error stay inline in the row of the
  // figure.
  return (
    <NavigationContainer title="Cashback insights" style={styles.page}>
      <View testID={TEST.SCREEN} style={styles.cards}>
        <YearlyEarnings />
        <Sections
          sections={[
            {
              name: 'lifetime',
              isLoading: isFirstLoad(lifetime) || isFirstLoad(referral),
              content: <LifetimeCashback />,
            },
            {
              name: 'monthly',
              isLoading: isFirstLoad(monthly),
              content: <MonthlyCashback result={monthly} />,
            },
            { name: 'highest', isLoading: isFirstLoad(highest), content: <HighestEarningMonth /> },
            { name: 'average', content: <AverageMonthlyCashback /> },
            { name: 'wins', isLoading: isFirstLoad(wins), content: <CashbackMagicWins /> },
            {
              name: 'partners',
              isLoading: isFirstLoad(partners.result),
              isHiddenAtFirst: true,
              content: <TopRetailPartners {...partners} />,
            },
          ]}
        />
      </View>
    </NavigationContainer>
  );
}

/**
 * Both `page` and `cards` belong to this screen; the gap here separates the yearly earnings from
 * the sections, which are a single child of `cards`.
 */
const useStyles = makeDynamicStyles((theme) => ({
  page: { backgroundColor: surfaces.page },
  cards: { gap: theme.spacing(2), padding: theme.spacing(2) },
}));
