/*
 * Compares the cashback of recent months in a bar chart, with a table for the selected one.
 * `useMonthlyCashback` runs the query in `Insights`, which hands the result to `MonthlyCashback`.
 * The months are then prepared by `latestMonths` and shown by `Months`, which owns the selection.
 * Pressing a bar changes the table and the highlighted bar without a new query.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { formatNumberToPounds } from '@/components/formatters';
import { ukTime } from '@/components/formatters/ukTime';
import { makeDynamicStyles, Typography } from '@/design-system/first';
import { InsightsIcon } from '@/design-system/icons';
import { colors, colorsDark } from '@/design-system/tokens';
import { CardResponse } from '../CardResponse';
import { monthsBefore } from '../monthsBefore';
import { useAnswerFor, usePeriod } from '../usePeriod';
import { BarChart } from './chart/BarChart';
import { InsightCard } from './InsightCard';
import { useCbcInsightsMonthlyCashbackQuery } from './insights.generated';
import { hasEmptyData, latestMonths, parseMonthlyCashback, type MonthRecord } from './monthRecords';
import { MonthTable } from './MonthTable';

export const TEST = {
  SCREEN: 'cashback-insights-monthly',
  CHART: 'cashback-insights-monthly-chart',
};

/** The first colour is for the wins in the prize draw, which are at the top of a bar. */
const BAR_STYLES = {
  base: { light: [colors.cyan500, colors.cyan600], dark: [colorsDark.cyan800, colorsDark.cyan700] },
  highlighted: {
    light: [colors.purple600, colors.purple800],
    dark: [colorsDark.purple800, colorsDark.purple700],
  },
};

/**
 * Separate from the card because `Insights` needs the loading state before it shows the card.
 */
export function useMonthlyCashback() {
  // The range stays at 4: this card has no range buttons, and `choose` isn't taken from the
  // period.
  const period = usePeriod(4);
  const { range, now } = period;
  return useAnswerFor(
    period,
    useCbcInsightsMonthlyCashbackQuery({
      variables: { from: monthsBefore(now, range).format(), to: ukTime(now).format() },
      context: { withCastleToken: true },
    }),
  );
}

export function MonthlyCashback({ result }: { result: ReturnType<typeof useMonthlyCashback> }) {
  const styles = useStyles();
  // The children are evaluated even while `CardResponse` shows the loader, so `latestMonths` also
  // receives undefined.
  return (
    <InsightCard testID={TEST.SCREEN} title="Monthly cashback comparison">
      <View style={styles.area}>
        <CardResponse data={result}>
          <Months months={latestMonths(result.data?.cbcInsightsMonthlyCashback)} />
        </CardResponse>
      </View>
    </InsightCard>
  );
}

/** The chart, with the figures of its selected month. At first that is the latest one. */
function Months({ months }: { months: readonly MonthRecord[] }) {
  const styles = useStyles();
  // Keeps the date and not the index. If a refresh brings in a new month, an index would point to
  // a different bar.
  const [selectedDate, select] = useState<string>();
  // Has to come before the index below, which would be -1 for an empty list. The state hook stays
  // above it, since hooks must run in the same order on each render.
  if (hasEmptyData(months)) {
    return (
      <View style={styles.empty}>
        <InsightsIcon size={48} />
        <Typography variant="h5" textAlign="center">
          Nothing to see here!
        </Typography>
        <Typography variant="small" textAlign="center">
          Spend with your Cashback Card to earn cashback
        </Typography>
      </View>
    );
  }
  // The result is -1 if nothing has been selected or if the selected month is no longer in the
  // list. Of 4 months, index 3 is then shown; after a press on the second bar it is index 1.
  const place = months.findIndex(({ date }) => date === selectedDate);
  const selectedIndex = place < 0 ? months.length - 1 : place;
  // One month with a win is enough to reserve the height for them all. The chart reports the index
  // of a bar, which is looked up in `months`, so `parseMonthlyCashback` must keep their order and
  // number.
  return (
    <>
      <View style={months.some((month) => month.magicCashbackEarnedInPence !== 0) && styles.roomForWin}>
        <MonthTable month={months[selectedIndex]!} />
      </View>
      <BarChart
        testID={TEST.CHART}
        aria-label="Cashback by month"
        data={parseMonthlyCashback(months)}
        height={280}
        formatLabel={formatNumberToPounds}
        showActiveValue={false}
        barStyles={BAR_STYLES}
        selectedIndex={selectedIndex}
        onPress={(index) => select(months[index]!.date)}
      />
    </>
  );
}

/**
 * The minimum height of `area` equals the height given to the chart, so the loader and the error
 * don't make the card shorter than that.
 */
const useStyles = makeDynamicStyles((theme) => ({
  area: { justifyContent: 'center', gap: theme.spacing(2), minHeight: 280 },
  // Keeps the chart in its place when the selected month has fewer rows.
  roomForWin: { minHeight: 122 },
  empty: { alignItems: 'center', gap: theme.spacing(1) },
}));
