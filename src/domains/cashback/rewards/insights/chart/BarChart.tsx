import { View, type ViewProps } from 'react-native';
import { DynamicValue, makeDynamicStyles, palette, Typography } from '@/design-system/first';
import { Column, type BarStyles, type ChartItem } from './Column';
import { calculateLevels, calculateValueRange, getHasValue, getMaximumDataValue, sumValue } from './scale';

type Props = ViewProps & {
  data: readonly ChartItem[];
  /** The height of the chart with its captions. The chart is as wide as its parent. */
  height: number;
  barSpacing?: number;
  /** The number of amounts on the scale. */
  increments?: number;
  formatLabel?: (value: number) => string;
  barStyles?: BarStyles;
  selectedIndex?: number;
  /** Called with the index of another column. Columns without a value can't be selected. */
  onPress?: (index: number) => void;
  /** Shows the selected item's `tooltip` above its bar. */
  showActiveValue?: boolean;
};

/** The space above the highest bar, and for the captions. */
const TOP = 16;
const CAPTION = 32;
const LABEL_HEIGHT = 13;

/**
 * Stacked bars, one of which is selected. They are plain views, so that the phone puts their edges on whole pixels and
 * a screen reader finds each month with its amount.
 */
export function BarChart({
  data,
  height,
  barSpacing = 28,
  increments = 6,
  formatLabel = (value) => (value ? String(value) : ''),
  barStyles,
  selectedIndex,
  onPress,
  showActiveValue = true,
  testID = 'bar-chart',
  style,
  ...others
}: Props) {
  const styles = useStyles();
  const plotHeight = height - TOP - CAPTION;
  const perUnit = plotHeight / calculateValueRange(data);
  const zero = TOP + getMaximumDataValue(data) * perUnit;
  return (
    <View {...others} testID={testID} style={[styles.chart, { height }, style]}>
      <View aria-hidden style={[styles.labels, { height: plotHeight + LABEL_HEIGHT }]}>
        {calculateLevels(data, increments).map((level, place) => (
          <Typography
            key={level}
            testID={`${testID}-layout-${increments - 1 - place}`}
            maxFontSizeMultiplier={1}
            style={styles.label}
          >
            {formatLabel(level)}
          </Typography>
        ))}
      </View>
      <View role="radiogroup" style={styles.plot}>
        <View style={[styles.zero, { top: zero }]} />
        {data.map((item, index) => (
          <Column
            key={`${item.label}-${sumValue(item.value)}`}
            item={item}
            testID={testID}
            index={index}
            zero={zero}
            perUnit={perUnit}
            captionTop={TOP + plotHeight + 8}
            barSpacing={barSpacing}
            barStyles={barStyles}
            isSelected={index === selectedIndex}
            showActiveValue={showActiveValue}
            onPress={() => {
              if (index !== selectedIndex && getHasValue(item.value)) onPress?.(index);
            }}
          />
        ))}
      </View>
    </View>
  );
}

const useStyles = makeDynamicStyles((theme) => ({
  chart: { flexDirection: 'row' },
  labels: {
    justifyContent: 'space-between',
    marginTop: TOP - LABEL_HEIGHT / 2,
    paddingRight: theme.spacing(1),
  },
  label: {
    fontSize: 13,
    lineHeight: LABEL_HEIGHT,
    textAlign: 'right',
    fontVariant: ['tabular-nums'],
    color: DynamicValue<string, string>(palette.codGray80, '#aaaaaa'),
  },
  plot: { flex: 1, flexDirection: 'row', justifyContent: 'space-around' },
  zero: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: 1,
    backgroundColor: DynamicValue<string, string>(palette.codGray10, '#373737'),
  },
}));
