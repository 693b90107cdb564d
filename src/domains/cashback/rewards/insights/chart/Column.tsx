/*
 * Draws one bar of the chart, with its caption and, when selected, its amount. `BarChart` measures
 * the scale once and hands down `zero` and `perUnit`, so that all columns share one zero line. The
 * column turns the sum of its parts into a box above or below that line and divides the box by the
 * parts' shares. Bar, amount and caption are positioned absolutely against the column, so none of
 * them affects its width.
 */
import { View } from 'react-native';
import {
  DynamicValue,
  makeDynamicStyles,
  palette,
  Pressable,
  Typography,
  useDarkMode,
} from '@/design-system/first';
import { calculateShares, getHasValue, sumValue, type Value } from './scale';

export type ChartItem = {
  /** The caption, which may take several lines. */
  label: string;
  /** The formatted amount, for the selected bar and for screen readers. */
  tooltip?: string;
  /**
   * Parts are listed from the tip of the bar towards the zero line. A null part is missing,
   * whereas 0 counts as a value.
   */
  value: Value;
};

/**
 * The position in each list matches the position of the part in `value`.
 */
type Colours = Record<'light' | 'dark', readonly string[]>;
/** A colour for each part of a bar, the tip first. */
export type BarStyles = { base: Colours; highlighted: Colours };

type Props = {
  item: ChartItem;
  index: number;
  testID: string;
  /** The zero line, in points below the top of the chart. */
  zero: number;
  /**
   * Points of height for one unit of value.
   */
  perUnit: number;
  /**
   * The same for all columns, so captions line up whatever the bar's height or sign.
   */
  captionTop: number;
  barSpacing: number;
  barStyles?: BarStyles;
  isSelected: boolean;
  showActiveValue: boolean;
  /**
   * The caller decides whether a press counts: `BarChart` ignores the selected column and those
   * without a value.
   */
  onPress: () => void;
};

/**
 * Half of `barSpacing` is taken off on either side, so a column of at most 40 + 28 = 68 points
 * leaves a bar of at most 40.
 */
const MAXIMUM_BAR_WIDTH = 40;

/** A bar with its caption. The whole column can be pressed. */
export function Column({
  item: { label, tooltip, value },
  index,
  testID,
  zero,
  perUnit,
  captionTop,
  barSpacing,
  barStyles,
  isSelected,
  showActiveValue,
  onPress,
}: Props) {
  // A month of zero has a bar of no height but can still be selected, unlike one whose parts are
  // all missing.
  const hasValue = getHasValue(value);
  const styles = useStyles({ isSelected, hasValue });
  const mode = useDarkMode() ? 'dark' : 'light';
  // Stays undefined without `barStyles`; each part then falls back to the theme colour, as does a
  // part beyond the end of the list.
  const colours = barStyles?.[isSelected ? 'highlighted' : 'base'][mode];
  const sum = sumValue(value);
  // With `perUnit` 10, a sum of 12 gives a box of 120 that ends at the zero line, and -3.5 gives
  // one of 35 that starts there.
  const height = Math.abs(sum) * perUnit;
  return (
    <Pressable
      role="radio"
      aria-checked={isSelected}
      aria-disabled={!hasValue}
      aria-label={[label, tooltip].filter(Boolean).join(': ')}
      testID={`${testID}-stack-${index}`}
      onPress={onPress}
      style={[styles.column, { maxWidth: MAXIMUM_BAR_WIDTH + barSpacing }]}
    >
      <View
        style={[
          styles.bar,
          {
            top: sum > 0 ? zero - height : zero,
            height,
            left: barSpacing / 2,
            right: barSpacing / 2,
            // The last part is next to the zero line, also in a negative bar.
            flexDirection: sum < 0 ? 'column-reverse' : 'column',
          },
        ]}
      >
        {calculateShares(value).map((share, part) => (
          <View
            // The parts never change their order.
            key={part}
            style={{
              height: height * share,
              backgroundColor: colours?.[part] ?? (styles.part.color as string),
            }}
          />
        ))}
      </View>
      {showActiveValue && isSelected && hasValue && (
        <Typography
          testID={`${testID}-value-${label}-${sum}`}
          numberOfLines={1}
          style={[styles.value, { top: zero - Math.max(0, sum) * perUnit - 20 }]}
        >
          {tooltip}
        </Typography>
      )}
      <Typography maxFontSizeMultiplier={1} style={[styles.caption, { top: captionTop }]}>
        {label}
      </Typography>
    </Pressable>
  );
}

type Look = { isSelected: boolean; hasValue: boolean };

const useStyles = makeDynamicStyles((theme, { isSelected, hasValue }: Look) => {
  const highlight = DynamicValue<string, string>(theme.colors.primary, '#d591d8');
  const muted = DynamicValue<string, string>(palette.codGray80, '#aaaaaa');
  const faint = DynamicValue<string, string>(palette.codGray30, palette.codGray70);
  // The negative insets make the text 16 points wider than its column, which gives captions room
  // beside narrow bars.
  const text = {
    position: 'absolute',
    left: -8,
    right: -8,
    fontSize: 13,
    lineHeight: 16,
    textAlign: 'center',
  } as const;
  return {
    column: { flex: 1 },
    bar: { position: 'absolute', overflow: 'hidden', borderRadius: 3 },
    part: { color: isSelected ? highlight : theme.colors.accent },
    value: { ...text, fontFamily: 'WorkSans-SemiBold', color: highlight },
    caption: {
      ...text,
      fontFamily: 'WorkSans-Medium',
      color: isSelected ? highlight : hasValue ? muted : faint,
    },
  };
});
