import { View, type StyleProp, type ViewStyle } from 'react-native';
import { DynamicValue, makeDynamicStyles, Pressable } from '@/design-system/first';
import { colors, colorsDark } from '@/design-system/tokens';

type Props = {
  dotsLength: number;
  activeDotIndex: number;
  inactiveDotOpacity?: number;
  /** Turns the dots into buttons, for customers who can't swipe. */
  onPressDot?: (index: number) => void;
  /** What a dot stands for, such as "Card". */
  label?: string;
  style?: StyleProp<ViewStyle>;
  dotStyle?: StyleProp<ViewStyle>;
  inactiveDotStyle?: StyleProp<ViewStyle>;
};

/** A dot for each slide of a carousel. */
export function Pagination({
  dotsLength,
  activeDotIndex,
  inactiveDotOpacity = 0.5,
  onPressDot,
  label = 'Page',
  style,
  dotStyle,
  inactiveDotStyle,
}: Props) {
  const styles = useStyles();
  return (
    <View style={[styles.row, style]}>
      {Array.from({ length: dotsLength }, (_, index) => {
        const isActive = index === activeDotIndex;
        const dot = isActive
          ? [styles.dot, styles.active, dotStyle]
          : [styles.dot, styles.inactive, dotStyle, { opacity: inactiveDotOpacity }, inactiveDotStyle];
        return onPressDot ? (
          <Pressable
            key={index}
            aria-label={`${label} ${index + 1} of ${dotsLength}`}
            aria-current={isActive}
            // The same for phones, which don't know `aria-current`.
            accessibilityState={{ selected: isActive }}
            onPress={() => onPressDot(index)}
            style={styles.place}
          >
            <View style={dot} />
          </Pressable>
        ) : (
          <View key={index} style={styles.place}>
            <View style={dot} />
          </View>
        );
      })}
    </View>
  );
}

const useStyles = makeDynamicStyles((theme) => ({
  row: { flexDirection: 'row', justifyContent: 'center' },
  // A press area that is larger than the dot.
  place: {
    marginVertical: -theme.spacing(2),
    paddingVertical: theme.spacing(2),
    paddingHorizontal: theme.spacing(0.5),
  },
  dot: { width: 8, height: 8, borderRadius: 5 },
  active: { backgroundColor: theme.colors.accent },
  inactive: { borderWidth: 2, borderColor: DynamicValue(colors.grey500, colorsDark.grey500) },
}));
