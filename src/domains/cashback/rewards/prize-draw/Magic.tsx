/*
 * Puts the page of the prize draw together, or leads away from it if the feature is switched off.
 * The flag is checked in an outer component, so the inner one, with its route parameters and
 * queries, is mounted only while the draw is offered. The inner one calls useMagic once and hands
 * the results, the selected periods and their setters down to the header and the cards.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { FeatureId, useBooleanFlagValue } from '@/core/flags';
import { useNavigation, useRouteParams } from '@/core/navigation';
import { Sections } from '@/components/display';
import { isFirstLoad } from '@/components/hooks';
import { NavigationContainer } from '@/components/navigation-container';
import { makeDynamicStyles, surfaces } from '@/design-system/first';
import { WalletRoutes } from '../../wallet/routeNames';
import { RewardsRoutes } from '../routeNames';
import { DailyWinners } from './DailyWinners';
import { HowItWorks } from './HowItWorks';
import { MagicHeader } from './MagicHeader';
import { TopWinners } from './TopWinners';
import { useMagic } from './useMagic';

/** The daily prize draw. */
export function Magic() {
  const isOffered = useBooleanFlagValue(FeatureId.CASHBACK_MAGIC, true);
  const { replace } = useNavigation();
  // Navigating is a side effect, so it waits for the effect, and nothing is drawn meanwhile. Since
  // the flag is a dependency, the screen is also replaced if the flag goes off while it is open.
  useEffect(() => {
    // Replaces this screen, so that going back doesn't lead here again.
    if (!isOffered) replace(WalletRoutes.ComingSoon);
  }, [isOffered, replace]);
  return isOffered ? <MagicScreen /> : null;
}

function MagicScreen() {
  const styles = useStyles();
  const { walletId } = useRouteParams(RewardsRoutes.Magic);
  // The one source of state for the page: pulling to refresh acts on it as a whole. Its topWinners
  // can be undefined, in which case that section has no content.
  const page = useMagic(walletId);
  return (
    <NavigationContainer
      title=""
      style={styles.page}
      refreshing={page.refreshing}
      onRefresh={() => void page.refresh()}
    >
      <MagicHeader result={page.totals} range={page.days} onSetRange={page.setDays} />
      <View style={styles.cards}>
        <Sections
          sections={[
            {
              name: 'daily',
              isLoading: isFirstLoad(page.winners),
              content: <DailyWinners result={page.winners} walletId={walletId} />,
            },
            {
              name: 'top',
              isLoading: page.topWinners && isFirstLoad(page.topWinners),
              isHiddenAtFirst: true,
              content: page.topWinners && (
                <TopWinners result={page.topWinners} range={page.months} onSetRange={page.setMonths} />
              ),
            },
            { name: 'rules', content: <HowItWorks walletId={walletId} /> },
          ]}
        />
      </View>
    </NavigationContainer>
  );
}

const useStyles = makeDynamicStyles((theme) => ({
  page: { backgroundColor: surfaces.page },
  cards: { gap: theme.spacing(2), padding: theme.spacing(2) },
}));
