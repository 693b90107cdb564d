/*
 * Shows the readings of one meter as a table that grows page by page, or asks for an opening
 * reading if there are none. `useMeterHistory` supplies the rows and the state of loading. The
 * first result goes through `ResponseHandler`, whereas a later page that fails is reported below
 * the rows, which stay. `HistoryRow` draws the single readings and reports back when its
 * explanation is wanted.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { ErrorBoundary } from '@/core/crash/ErrorBoundary';
import { useNavigation } from '@/core/navigation';
import { EmptyPage } from '@/components/empty-page';
import { ResponseHandler } from '@/components/response-handler';
import { Button, DynamicValue, makeDynamicStyles, Typography } from '@/design-system/first';
import { colors, colorsDark } from '@/design-system/tokens';
import { type EnergyMRMeter, getMeterTypeText, takesReadings } from '../meters/meterRules';
import { EnergyRoutes } from '../routeNames';
import { useStartReading } from '../state';
import { HistoryRow } from './HistoryRow';
import { ReadHistoryOutOfRangeSheet } from './ReadHistoryOutOfRangeSheet';
import { useMeterHistory } from './useMeterHistory';

/** For browsers. React Native's types don't have it. */
const WHOLE_ROW = { 'aria-colspan': 3 };

export function MeterHistory({ meter }: { meter: EnergyMRMeter }) {
  const styles = useStyles();
  const { result, reads, isComplete, loadMore, isLoadingMore, hasFailed } = useMeterHistory(meter);
  // One sheet serves all rows, since its explanation doesn't depend on the reading that was
  // pressed.
  const [isExplaining, setExplaining] = useState(false);
  // The children are evaluated before `ResponseHandler` chooses what to show, so `reads` has to be
  // a list even while there is no result. Each row has its own error boundary, so one reading that
  // can't be drawn doesn't take the table down. The last row holds the end notice, the error and
  // the button in a cell across all three columns. The button stays after a failure and thereby
  // serves as the retry.
  return (
    <ResponseHandler data={result} title="Loading your data...">
      {reads.length === 0 ? (
        <OpeningReading meter={meter} />
      ) : (
        <View role="table" style={styles.table}>
          <View role="row" style={styles.titles}>
            <Typography role="columnheader" variant="bodyHighlight" style={styles.date}>
              Date
            </Typography>
            <Typography role="columnheader" variant="bodyHighlight" style={styles.type}>
              Read Type
            </Typography>
            <Typography role="columnheader" variant="bodyHighlight">
              Reading
            </Typography>
          </View>
          <ScrollView contentContainerStyle={styles.rows}>
            {reads.map((read) => (
              <ErrorBoundary key={read.readId}>
                <HistoryRow read={read} meter={meter} onExplain={() => setExplaining(true)} />
              </ErrorBoundary>
            ))}
            <View role="row">
              <View role="cell" {...WHOLE_ROW} style={styles.end}>
                {isComplete && (
                  <Typography textAlign="center">You’ve reached the end of your history</Typography>
                )}
                {hasFailed && (
                  <Typography role="alert" textAlign="center">
                    We couldn’t load more readings. Please try again.
                  </Typography>
                )}
                <Button
                  mode="outlined"
                  disabled={isComplete}
                  loading={isLoadingMore}
                  onPress={() => void loadMore()}
                >
                  Load more
                </Button>
              </View>
            </View>
          </ScrollView>
        </View>
      )}
      <ReadHistoryOutOfRangeSheet isVisible={isExplaining} onClose={() => setExplaining(false)} />
    </ResponseHandler>
  );
}

/**
 * Takes the place of the table when the history is empty. The hooks come before the early return
 * so that their order stays the same if the meter stops taking readings.
 */
function OpeningReading({ meter }: { meter: EnergyMRMeter }) {
  const { navigate } = useNavigation();
  const startReading = useStartReading();
  const start = () => {
    // The meter has to be selected before the form opens, because the form works on the selected
    // meter and shows an error without one.
    startReading(meter);
    navigate(EnergyRoutes.EnterReading);
  };
  // A meter whose supply has ended, for instance, gets the plain text without a way to submit.
  if (!takesReadings(meter)) return <EmptyPage>There are no readings of this meter.</EmptyPage>;
  return (
    <EmptyPage action={<Button onPress={start}>Submit {getMeterTypeText(meter, true)} reading</Button>}>
      Please provide an opening reading
    </EmptyPage>
  );
}

/**
 * The header repeats the date width, gap and side padding of `HistoryRow`, which keeps its titles
 * above their columns. It stands outside the scroll view and so remains visible while the rows
 * move.
 */
const useStyles = makeDynamicStyles(({ spacing }) => ({
  table: { flex: 1 },
  titles: {
    flexDirection: 'row',
    gap: spacing(1),
    paddingHorizontal: spacing(2),
    paddingVertical: spacing(1),
    borderBottomWidth: 1,
    borderBottomColor: DynamicValue(colors.grey150, colorsDark.grey400),
  },
  date: { width: 96 },
  type: { flex: 1 },
  rows: { paddingBottom: spacing(2) },
  end: { gap: spacing(2), padding: spacing(2) },
}));
