/*
 * Draws the list of retail partners in its different states: a row with figures, a grey outline, a
 * loading list and a message for a period without spending. The caller picks the state and tells
 * each row its place. All of them share one set of styles, so the outline's badge has the same
 * size as the real one. The row's layout comes from `useAmountRow`, which also supplies the line
 * limit for the name.
 */
import { View } from 'react-native';
import { formatPenceToPounds } from '@/components/formatters';
import { Shimmer } from '@/components/loading';
import { DynamicValue, makeDynamicStyles, palette, Typography } from '@/design-system/first';
import { ShopIcon } from '@/design-system/icons';
import { colors, colorsDark } from '@/design-system/tokens';
import { useAmountRow } from '../../shared/components/useAmountRow';

/**
 * The fields match an entry of the top retail partners query, so one can be passed on as it is.
 */
type Partner = {
  retailPartnerName: string;
  /** In per cent. 0 if the partner no longer gives cashback. */
  cashbackRate: number;
  /**
   * Amounts stay in pence until they are formatted for display.
   */
  amountSpentInPence: number;
  cashbackEarnedInPence: number;
};

/**
 * `place` only picks the badge colour: even places are green, odd ones blue. `isLast` leaves out
 * the line below the row.
 */
type Props = { partner: Partner; place: number; isLast: boolean };

export function PartnerRow({ partner, place, isLast }: Props) {
  const styles = useStyles();
  // `lines` is split off because it is a property of the text, while the rest are styles.
  const { lines, ...line } = useAmountRow();
  const { retailPartnerName, cashbackRate, amountSpentInPence, cashbackEarnedInPence } = partner;
  // The row is one element for a screen reader. Its own styles follow the shared ones, so its gap
  // and padding win. A rate of 5 at place 0 shows "5%" on green; a rate of 0 shows the shop icon
  // on the plain grey badge.
  return (
    <View accessible style={[line.row, styles.row, !isLast && styles.rule]}>
      <View style={[styles.badge, cashbackRate > 0 && (place % 2 === 0 ? styles.green : styles.blue)]}>
        {cashbackRate > 0 ? (
          <Typography variant="smallHighlight" maxFontSizeMultiplier={1.2}>
            {cashbackRate}%
          </Typography>
        ) : (
          <ShopIcon size={24} />
        )}
      </View>
      <View style={line.text}>
        <Typography numberOfLines={lines} maxFontSizeMultiplier={2}>
          {retailPartnerName}
        </Typography>
        <Typography variant="xSmall" style={styles.muted}>
          Spent: {formatPenceToPounds(amountSpentInPence)}
        </Typography>
      </View>
      <Typography variant="h5" maxFontSizeMultiplier={2} style={[line.amount, styles.amount]}>
        {formatPenceToPounds(cashbackEarnedInPence)}
      </Typography>
    </View>
  );
}

/** The outline of a row, for partners that are loading and for an empty place. */
export function PartnerPlace() {
  const styles = useStyles();
  return (
    <View aria-hidden style={styles.place}>
      <View style={[styles.badge, styles.outline]} />
      <View style={styles.name}>
        <View style={[styles.outline, { width: 160, height: 16 }]} />
        <View style={[styles.outline, { width: 100, height: 16, marginTop: 8, opacity: 0.4 }]} />
      </View>
    </View>
  );
}

/**
 * A single outline, which shimmers here but stands still where `PartnerPlace` is used alone.
 */
export const LoadingPartners = () => (
  <Shimmer>
    <PartnerPlace />
  </Shimmer>
);

/**
 * Meant to replace the rows, not to follow them. The icon takes its colour out of the `muted` text
 * style, so both change together.
 */
export function NoTransactions() {
  const styles = useStyles();
  return (
    <View style={styles.empty}>
      <ShopIcon size={48} color={styles.muted.color} />
      <Typography variant="small" textAlign="center" style={styles.muted}>
        You didn’t spend with any of our retail partners in this period
      </Typography>
    </View>
  );
}

/** A short line below a message that stands in place of the rows. */
export const ShortRule = () => <View style={useStyles().shortRule} />;

/**
 * `green` and `blue` hold only a background because they are laid over `badge`; in dark mode both
 * equal its grey. The badge has a minimum width rather than a fixed one, so a longer rate such as
 * "12.5%" can widen it.
 */
const useStyles = makeDynamicStyles((theme) => ({
  row: { gap: theme.spacing(1), paddingVertical: theme.spacing(1.5) },
  rule: { borderBottomWidth: 1, borderBottomColor: DynamicValue(colors.grey100, colorsDark.grey300) },
  shortRule: {
    alignSelf: 'center',
    width: 40,
    height: 1,
    backgroundColor: DynamicValue(colors.grey100, colorsDark.grey300),
  },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 40,
    height: 40,
    borderRadius: 4,
    backgroundColor: DynamicValue<string, string>(palette.codGray10, '#373737'),
  },
  green: { backgroundColor: DynamicValue<string, string>(colors.apple50, '#373737') },
  blue: { backgroundColor: DynamicValue<string, string>('#e4f0ff', '#373737') },
  name: { flex: 1 },
  muted: { color: DynamicValue(colors.grey600, colorsDark.grey600) },
  amount: { fontVariant: ['tabular-nums'] },
  place: { flexDirection: 'row', gap: theme.spacing(1), paddingTop: theme.spacing(1.5) },
  outline: { backgroundColor: DynamicValue<string, string>(palette.codGray10, '#373737') },
  empty: { alignItems: 'center', gap: theme.spacing(1), padding: theme.spacing(2) },
}));
