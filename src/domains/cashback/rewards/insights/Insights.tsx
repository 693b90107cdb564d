import { NavigationContainer } from '@/components/navigation-container';
import { makeDynamicStyles, surfaces } from '@/design-system/first';
import { AverageMonthlyCashback } from './AverageMonthlyCashback';
import { CashbackMagicWins } from './CashbackMagicWins';
import { HighestEarningMonth } from './HighestEarningMonth';
import { LifetimeCashback } from './LifetimeCashback';
import { MonthlyCashback } from './MonthlyCashback';
import { TopRetailPartners } from './TopRetailPartners';
import { YearlyEarnings } from './YearlyEarnings';
import { View } from 'react-native';

export const TEST = { SCREEN: 'cashback-insights-screen' };

/** Statistics about the earned cashback. Each card has its own query, so that a failure doesn't affect the others. */
export function Insights() {
  const styles = useStyles();
  return (
    <NavigationContainer title="Cashback insights" style={styles.page}>
      <View testID={TEST.SCREEN} style={styles.cards}>
        <YearlyEarnings />
        <LifetimeCashback />
        <MonthlyCashback />
        <HighestEarningMonth />
        <AverageMonthlyCashback />
        <CashbackMagicWins />
        <TopRetailPartners />
      </View>
    </NavigationContainer>
  );
}

const useStyles = makeDynamicStyles((theme) => ({
  page: { backgroundColor: surfaces.page },
  cards: { gap: theme.spacing(2), padding: theme.spacing(2) },
}));
