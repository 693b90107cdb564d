/*
 * Lists the biggest winners of a period as numbered rows, with buttons to choose the period. The
 * selection lives in the parent: a press goes up through onSetRange, and the new range and result
 * come back as props. The rows keep the order of the response, and the numbers on the badges are
 * counted from it, so nothing is sorted or ranked here.
 */
import { View } from 'react-native';
import { formatPenceToPounds } from '@/components/formatters';
import type { QueryState } from '@/components/hooks';
import {
  Card,
  DynamicValue,
  makeDynamicStyles,
  surfaces,
  ToggleButton,
  ToggleButtonGroup,
  Typography,
} from '@/design-system/first';
import { colors, colorsDark } from '@/design-system/tokens';
import { useAmountRow } from '../../shared/components/useAmountRow';
import { CardResponse } from '../CardResponse';
import { TopWinnersDateRange } from './dateRanges';
import { formatWinner } from './formatWinner';
import { NoWinners } from './NoWinners';
import type { InsightsTopMagicWinnersBetweenDatesQuery } from './prizeDraw.generated';

export const TEST = { SCREEN: 'top-winners-screen', WINNERS: 'top-winners', EMPTY: 'top-winners-empty' };

type Props = {
  /**
   * Has to be present for this card to be rendered, so the parent leaves the card out while it has
   * no result for it.
   */
  result: QueryState & { data?: InsightsTopMagicWinnersBetweenDatesQuery };
  range: TopWinnersDateRange;
  onSetRange: (range: TopWinnersDateRange) => void;
};

/** The biggest winners in the selected period. */
export function TopWinners({ result, range, onSetRange }: Props) {
  const styles = useStyles();
  // The number of lines goes to the winner's text as a prop. The rest are styles for the row, its
  // text and its amount, which are combined with the styles below.
  const { lines, ...line } = useAmountRow();
  // Undefined and an empty list lead to the same content, the note that there are no winners yet.
  // CardResponse gets the query's state besides, as that note alone can't tell loading or failure
  // from an empty period.
  const winners = result.data?.cbcInsightsTopMagicWinnersBetweenDates;
  return (
    <Card testID={TEST.SCREEN} style={styles.card}>
      <Typography variant="h5" role="heading">
        Biggest winners
      </Typography>
      <ToggleButtonGroup value={range} onChange={onSetRange} style={styles.ranges}>
        <ToggleButton value={TopWinnersDateRange.THREE_MONTHS}>3M</ToggleButton>
        <ToggleButton value={TopWinnersDateRange.SIX_MONTHS}>6M</ToggleButton>
        <ToggleButton value={TopWinnersDateRange.ALL_TIME}>All</ToggleButton>
      </ToggleButtonGroup>
      <CardResponse testID={TEST.WINNERS} data={result}>
        {winners?.length ? (
          <View testID={TEST.WINNERS}>
            {winners.map((winner, place) => (
              <View
                key={[winner.name, winner.amount, winner.drawDate].join('-')}
                style={[line.row, styles.row, place > 0 && styles.rule]}
              >
                <View style={[styles.badge, place % 2 === 0 ? styles.cyan : styles.green]}>
                  <Typography variant="bodyHighlight" maxFontSizeMultiplier={1.2}>
                    {place + 1}
                  </Typography>
                </View>
                <Typography numberOfLines={lines} maxFontSizeMultiplier={2} style={line.text}>
                  {formatWinner(winner)}
                </Typography>
                <Typography variant="h5" maxFontSizeMultiplier={2} style={[line.amount, styles.amount]}>
                  {formatPenceToPounds(winner.amount)}
                </Typography>
              </View>
            ))}
          </View>
        ) : (
          <NoWinners testID={TEST.EMPTY}>No winners yet</NoWinners>
        )}
      </CardResponse>
    </Card>
  );
}

/**
 * The badge has a fixed size, which is why its number may grow less with the phone's font size
 * than the other texts. Its colours alternate: places 1 and 3 are cyan, place 2 is green. The rule
 * is applied from the second row on, so that lines stand between rows and not above the first.
 * Tabular figures are equally wide, which keeps the amounts in line below each other.
 */
const useStyles = makeDynamicStyles((theme) => ({
  card: { gap: theme.spacing(2), backgroundColor: surfaces.card },
  ranges: { width: 200 },
  row: { gap: theme.spacing(1.5), paddingVertical: theme.spacing(1) },
  rule: { borderTopWidth: 1, borderTopColor: DynamicValue(colors.grey100, colorsDark.grey300) },
  badge: { alignItems: 'center', justifyContent: 'center', width: 40, height: 40, borderRadius: 8 },
  cyan: { backgroundColor: DynamicValue(colors.cyan100, colorsDark.cyan200) },
  green: { backgroundColor: DynamicValue(colors.green100, colorsDark.green200) },
  amount: {
    fontVariant: ['tabular-nums'],
    color: DynamicValue(colors.green600, colorsDark.green600),
  },
}));
