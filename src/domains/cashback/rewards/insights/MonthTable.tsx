/*
 * Draws the figures of one month as a small table. A month whose prize draw amount is 0 gets a
 * single cashback row; otherwise a coloured row for the draw and a total follow. `MonthlyCashback`
 * shows it above the chart and passes in another month when a bar is pressed.
 */
import { View } from 'react-native';
import { buildSettings } from '@/core/buildSettings';
import { formatPenceToPounds } from '@/components/formatters';
import { DynamicValue, makeDynamicStyles, Typography } from '@/design-system/first';
import { colors, colorsDark } from '@/design-system/tokens';
import { calculateTotal, type MonthRecord } from './monthRecords';

/**
 * Marks the wrapper around both the prize draw row and the total, so it is absent in a month with
 * a draw amount of 0.
 */
export const TEST = { TOOLTIP_MAGIC: 'cashback-insights-monthly-tooltip-magic' };

/** The cashback of one month. If there were wins in the prize draw, it also shows the total. */
export function MonthTable({ month }: { month: MonthRecord }) {
  const styles = useStyles();
  const { cashbackEarnedInPence, magicCashbackEarnedInPence } = month;
  // The live region lets a screen reader announce the new figures after another month is selected.
  // `MonthlyCashback` uses the same comparison with 0 to reserve height for the extra rows, so
  // change both together.
  return (
    <View aria-live="polite" style={styles.table}>
      <View style={styles.row}>
        <Typography>Cashback</Typography>
        <Typography style={styles.amount}>{formatPenceToPounds(cashbackEarnedInPence ?? 0)}</Typography>
      </View>
      {magicCashbackEarnedInPence !== 0 && (
        <View testID={TEST.TOOLTIP_MAGIC}>
          <View style={[styles.row, styles.magic]}>
            <Typography style={styles.magicText}>{buildSettings.prizeDrawName}</Typography>
            <Typography style={[styles.amount, styles.magicText]}>
              {formatPenceToPounds(magicCashbackEarnedInPence ?? 0)}
            </Typography>
          </View>
          <View style={styles.row}>
            <Typography variant="bodyHighlight">Total</Typography>
            <Typography variant="bodyHighlight" style={styles.amount}>
              {formatPenceToPounds(calculateTotal(month))}
            </Typography>
          </View>
        </View>
      )}
    </View>
  );
}

/**
 * `overflow` clips the coloured row at the rounded corners. The automatic left margin pushes an
 * amount to the right edge, also after it has wrapped onto its own line, and tabular digits have
 * equal widths, so the amounts line up.
 */
const useStyles = makeDynamicStyles((theme) => ({
  table: {
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: DynamicValue(colors.grey100, colorsDark.grey300),
  },
  row: {
    flexDirection: 'row',
    // In large type, the amount stands below its name.
    flexWrap: 'wrap',
    columnGap: theme.spacing(2),
    paddingVertical: theme.spacing(1),
    paddingHorizontal: theme.spacing(1.5),
  },
  amount: { marginLeft: 'auto', fontVariant: ['tabular-nums'] },
  magic: { backgroundColor: DynamicValue(colors.purple75, colorsDark.purple100) },
  magicText: { color: DynamicValue(colors.purple600, colorsDark.purple700) },
}));
