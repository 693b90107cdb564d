/*
 * Shows the due balance as a large figure and makes it a button if there are reasons for a change.
 * The figure is built first and used in both cases, so it looks the same with and without the
 * button.
 */
import { DynamicValue, makeDynamicStyles, Typography } from '@/design-system/first';
import { colors, colorsDark } from '@/design-system/tokens';
import { BillBreakdownButton } from '../breakdown/BillBreakdownButton';
import { useGetBillBreakdownChangeReasons } from '../breakdown/useGetBillBreakdownChangeReasons';
import { formatBalance, type AccountBill } from './billRules';

type Props = { dueBalancePence: number; currentMonthBill: AccountBill; previousMonthBill?: AccountBill };

/** The due balance. If the API gives reasons for a higher bill, a press opens them. */
export function BillDue({ dueBalancePence, ...bills }: Props) {
  const dueBalance = <BillDueBalance dueBalance={formatBalance(dueBalancePence)} />;
  // The remaining props are just the two bills, which the reasons depend on. The balance isn't
  // part of the lookup.
  const { changeReasons } = useGetBillBreakdownChangeReasons(bills);
  return changeReasons ? (
    <BillBreakdownButton changeReasons={changeReasons}>{dueBalance}</BillBreakdownButton>
  ) : (
    dueBalance
  );
}

/**
 * Gets the finished text, such as +£12.34 for -1234 pence. The system's font size can enlarge it
 * to 1.3 times at most.
 */
function BillDueBalance({ dueBalance }: { dueBalance: string }) {
  const styles = useStyles();
  return (
    <Typography variant="h2" maxFontSizeMultiplier={1.3} style={styles.balance}>
      {dueBalance}
    </Typography>
  );
}

const useStyles = makeDynamicStyles(() => ({
  balance: { color: DynamicValue(colors.purple800, colorsDark.grey1000) },
}));
