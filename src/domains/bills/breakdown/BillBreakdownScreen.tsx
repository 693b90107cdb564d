import { View } from 'react-native';
import { BillChangeReason } from '@/core/graphql/schema.generated';
import { useRouteParams } from '@/core/navigation';
import { NavigationContainer } from '@/components/navigation-container';
import { DynamicValue, makeDynamicStyles, surfaces } from '@/design-system/first';
import { ElectricityMediumIcon } from '@/design-system/icons';
import { colors, colorsDark } from '@/design-system/tokens';
import { BillsHeaderCard } from '../list/BillsHeaderCard';
import { BillsRoutes } from '../routeNames';
import { BillText } from '../BillText';
import { BillBreakdownFeedback } from './BillBreakdownFeedback';

export const TEST = { LIST: 'bills-breakdown-list' };

/** The reasons why this month's bill is higher than the previous one. */
export function BillBreakdownScreen() {
  const styles = useStyles();
  const { changeReasons } = useRouteParams(BillsRoutes.BillBreakdown);
  return (
    <NavigationContainer title="Bills" contentStyle={styles.page}>
      <BillsHeaderCard>
        <BillText variant="h4" role="heading">
          Your bill breakdown
        </BillText>
        <View testID={TEST.LIST} style={styles.reasons}>
          {changeReasons.map((reason, place) => (
            <BillBreakdownListItem key={place} reason={reason} />
          ))}
        </View>
      </BillsHeaderCard>
      <BillBreakdownFeedback />
    </NavigationContainer>
  );
}

/** Only a catch-up bill is explained. The other reasons have no text. */
function BillBreakdownListItem({ reason }: { reason: BillChangeReason }) {
  const styles = useStyles();
  if (reason !== BillChangeReason.BillChangeReasonCatchupBill) return null;
  return (
    <View style={styles.reason}>
      <View style={styles.tile}>
        <ElectricityMediumIcon width={16} height={16} color={styles.icon.color} />
      </View>
      <BillText style={styles.text}>
        Your <BillText variant="bodyHighlight">Energy</BillText> charge is higher this month because you
        submitted meter readings after months of estimates
      </BillText>
    </View>
  );
}

const useStyles = makeDynamicStyles(({ spacing }) => ({
  page: {
    padding: spacing(2),
    gap: spacing(4),
    backgroundColor: surfaces.page,
  },
  reasons: { gap: spacing(1), marginTop: spacing(2) },
  reason: { flexDirection: 'row', gap: spacing(1) },
  tile: {
    width: 32,
    height: 32,
    borderRadius: 4,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: DynamicValue(colors.apple50, colorsDark.apple800),
  },
  icon: { color: DynamicValue(colors.apple800, colorsDark.apple200) },
  text: { flex: 1 },
}));
