/*
 * Shows how much cashback the draw has given away in a period, with buttons to choose the period.
 * A choice goes up through onSetRange, and the new range and result come back as props. While the
 * next total loads, the last one stays on display, so the Ticker remains mounted and can roll from
 * one to the other.
 */
import { StyleSheet, View } from 'react-native';
import { formatPenceToPounds } from '@/components/formatters';
import {
  DynamicValue,
  makeDynamicStyles,
  ToggleButton,
  ToggleButtonGroup,
  Typography,
} from '@/design-system/first';
import { colors, colorsDark } from '@/design-system/tokens';
import { CardResponse } from '../CardResponse';
import { TotalsDateRange } from './dateRanges';
import { MagicArt, MagicStars } from './MagicArt';
import { Ticker } from './Ticker';
import type { useMagic } from './useMagic';

export const TEST = { SCREEN: 'magic-header' };

type Props = {
  /**
   * The whole query result and not just its amount, because the last data and the error decide
   * what is shown.
   */
  result: ReturnType<typeof useMagic>['totals'];
  range: TotalsDateRange;
  onSetRange: (range: TotalsDateRange) => void;
};

/** The total of all wins in the selected period. */
export function MagicHeader({ result, range, onSetRange }: Props) {
  const styles = useStyles();
  const { data, previousData, error } = result;
  // The last total stays until the new one is loaded, so that its digits can roll. It is pale meanwhile, since it
  // belongs to another period.
  const total = (data ?? previousData)?.cbcInsightsTotalMagicCashbackBetweenDates?.amount;
  // Going from 7 to 30 days, data is undefined and the old total is shown faintly. If that request
  // fails, the old total gives way to CardResponse, as it would otherwise stand for the wrong
  // period. A failure that leaves data in place keeps the total. The comparison with undefined
  // lets a total of 0 count as known.
  const isKnown = total !== undefined && (data !== undefined || !error);
  return (
    <View testID={TEST.SCREEN} style={styles.header}>
      <View style={styles.art}>
        <MagicArt />
      </View>
      <MagicStars />
      <Typography variant="h3" role="heading" textAlign="center">
        Be part of the magic
      </Typography>
      <Typography textAlign="center">So far we've given away</Typography>
      <View style={styles.total}>
        {isKnown ? (
          <View aria-busy={!data} style={!data && styles.faint}>
            <Ticker value={formatPenceToPounds(total)} tickStyle={styles.green} />
          </View>
        ) : (
          <CardResponse inline data={result} />
        )}
      </View>
      <ToggleButtonGroup value={range} onChange={onSetRange} style={styles.ranges}>
        <ToggleButton value={TotalsDateRange.SEVEN_DAYS}>7 days</ToggleButton>
        <ToggleButton value={TotalsDateRange.THIRTY_DAYS}>30 days</ToggleButton>
        <ToggleButton value={TotalsDateRange.ALL_TIME}>All</ToggleButton>
      </ToggleButtonGroup>
    </View>
  );
}

/**
 * The minimum height of the total reserves its line, so that the buttons below move less when the
 * amount replaces the loading state. The art is cut off at the header's edges.
 */
const useStyles = makeDynamicStyles((theme) => ({
  header: { alignItems: 'center', gap: theme.spacing(1), overflow: 'hidden', padding: theme.spacing(3) },
  art: { ...StyleSheet.absoluteFill, opacity: 0.5 },
  total: { justifyContent: 'center', minHeight: 40 },
  faint: { opacity: 0.4 },
  green: { color: DynamicValue(colors.green600, colorsDark.green600) },
  ranges: { width: '100%', maxWidth: 320 },
}));
