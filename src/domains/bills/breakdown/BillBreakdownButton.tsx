import { useEffect, useEffectEvent, type ReactNode } from 'react';
import type { BillChangeReason } from '@/core/graphql/schema.generated';
import { useNavigation } from '@/core/navigation';
import { BubbleKit } from '@/components/bubble-kit';
import { DynamicValue, makeDynamicStyles, Typography } from '@/design-system/first';
import { colors, colorsDark } from '@/design-system/tokens';
import { useTrackBillBreakdownMessageClicked, useTrackBillBreakdownMessageViewed } from '../analytics';
import { BillsRoutes } from '../routeNames';

type Props = {
  /** The due balance. */
  children: ReactNode;
  changeReasons: readonly BillChangeReason[];
};

export function BillBreakdownButton({ children, changeReasons }: Props) {
  const styles = useStyles();
  const { navigate } = useNavigation();
  const trackClicked = useTrackBillBreakdownMessageClicked();
  const onViewed = useEffectEvent(useTrackBillBreakdownMessageViewed());
  useEffect(() => onViewed(), []);
  return (
    <BubbleKit.Row.Navigate
      style={styles.row}
      chevronProps={{ width: 20, height: 20 }}
      onPress={() => {
        trackClicked();
        navigate(BillsRoutes.BillBreakdown, { changeReasons });
      }}
    >
      {children}
      <Typography style={styles.subtitle}>See your bill breakdown</Typography>
    </BubbleKit.Row.Navigate>
  );
}

const useStyles = makeDynamicStyles(({ spacing }) => ({
  row: { borderWidth: 1, borderRadius: 16, borderColor: DynamicValue(colors.grey150, colorsDark.grey400) },
  subtitle: { marginTop: spacing(0.5), color: DynamicValue(colors.grey600, colorsDark.grey600) },
}));
