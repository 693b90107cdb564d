/*
 * Heads one day of the transactions list with its date, its spending and, on a second line, its
 * cashback. The parent supplies the totals; nothing is added up here. `accessible` joins the texts
 * into one element, which screen readers announce as a level 3 heading.
 */
import { View } from 'react-native';
import { formatPenceToPounds, formatUkDate } from '@/components/formatters';
import { DynamicValue, makeDynamicStyles, palette, Typography } from '@/design-system/first';
import { WalletIcon } from '@/design-system/icons';
import { formatDailySpendAmount } from './transactionRules';

type Props = {
  date: string;
  /** The day's spending in pence. 0 isn't shown. */
  amount: number;
  /**
   * The day's cashback in pence; 0 leaves the second line out. The check is `!== 0` because
   * `cashback && …` would pass the number 0 to a View, and React Native can't draw that outside a
   * text element.
   */
  cashback: number;
};

export function DailyTitle({ date, amount, cashback }: Props) {
  const styles = useStyles();
  return (
    <View accessible role="heading" aria-level={3} style={styles.title}>
      <View style={styles.line}>
        <Typography variant="bodyHighlight" style={styles.text}>
          {formatUkDate(date, 'dddd, D MMM')}
        </Typography>
        {amount !== 0 && <Typography style={styles.text}>{formatDailySpendAmount(amount)}</Typography>}
      </View>
      {cashback !== 0 && (
        <View style={styles.cashback}>
          <WalletIcon size={12} color={styles.purple.color} />
          <Typography variant="small" style={styles.purple}>
            {formatPenceToPounds(cashback)} cashback
          </Typography>
        </View>
      )}
    </View>
  );
}

/**
 * The title has a minimum height, not a fixed one, so it can grow when the date and the amount
 * wrap onto separate lines.
 */
const useStyles = makeDynamicStyles((theme) => ({
  title: {
    justifyContent: 'center',
    minHeight: 60,
    paddingHorizontal: theme.spacing(2),
    borderTopWidth: 1,
    borderTopColor: DynamicValue(palette.codGray10, palette.codGray80),
    backgroundColor: DynamicValue(theme.colors.surface, theme.colors.background),
  },
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: theme.spacing(1),
  },
  text: { fontSize: 18 },
  cashback: { flexDirection: 'row', alignItems: 'center', gap: theme.spacing(0.5) },
  purple: { color: DynamicValue<string, string>(palette.primaryPurple, '#c4a5db') },
}));
