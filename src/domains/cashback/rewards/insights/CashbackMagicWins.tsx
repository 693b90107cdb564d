/*
 * Shows how often the customer has won the prize draw and how much that brought in, on top of
 * faded artwork. The exported component waits for an account id, and the inner one runs the query
 * and draws the card. Until there is a win to show, nothing is rendered, so loading and errors
 * stay invisible here.
 */
import { StyleSheet, View } from 'react-native';
import { buildSettings } from '@/core/buildSettings';
import { useAccount } from '@/core/session/state/account';
import { formatPenceToPounds } from '@/components/formatters';
import { useRefreshOnFocus } from '@/components/hooks';
import { useOTPResponse } from '@/components/response-handler';
import { makeStyles, Typography } from '@/design-system/first';
import { MagicArt } from '../prize-draw/MagicArt';
import { useInsightsTotalMagicCashbackBetweenDatesQuery } from '../prize-draw/prizeDraw.generated';
import { InsightCard } from './InsightCard';

export const TEST = { SCREEN: 'cashback-insights-wins' };

/** The customer's wins in the daily prize draw. Hidden if there are none. */
export function CashbackMagicWins() {
  const { accountId } = useAccount();
  // Hooks can't be called conditionally, so the query lives in a component of its own, mounted
  // once the id exists. That is why it needs no `skip`.
  return accountId ? <Wins accountId={accountId} /> : null;
}

function Wins({ accountId }: { accountId: string }) {
  const styles = useStyles();
  // `Insights` runs the same query with the same account id to learn when this card has loaded.
  // Keep the two in step.
  const result = useInsightsTotalMagicCashbackBetweenDatesQuery({ variables: { accountId } });
  useRefreshOnFocus(result);
  useOTPResponse({ data: result });
  const wins = result.data?.cbcInsightsTotalMagicCashbackBetweenDates;
  // Covers missing data as well as a count of 0. The hooks have to stay above this return.
  if (!wins?.count) return null;
  return (
    <View style={styles.card}>
      <InsightCard testID={TEST.SCREEN} title={buildSettings.prizeDrawName}>
        <View style={styles.art}>
          <MagicArt />
        </View>
        <View style={styles.figures}>
          <View style={styles.wins}>
            <Typography>Wins</Typography>
            <Typography variant="h2">{wins.count}</Typography>
          </View>
          <View style={styles.earnings}>
            <Typography>Earnings</Typography>
            <Typography variant="h2">{formatPenceToPounds(wins.amount)}</Typography>
          </View>
        </View>
      </InsightCard>
    </View>
  );
}

/**
 * The absolute fill takes the art out of the layout, so it adds no height, and `card` clips it at
 * the rounded corners. The earnings get twice the width of the wins: 300 points left after the gap
 * are split into 100 and 200.
 */
const useStyles = makeStyles((theme) => ({
  card: { overflow: 'hidden', borderRadius: 16 },
  art: { ...StyleSheet.absoluteFill, opacity: 0.5 },
  figures: { flexDirection: 'row', gap: theme.spacing(2) },
  wins: { flex: 1 },
  earnings: { flex: 2 },
}));
