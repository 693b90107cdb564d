/*
 * Shows a formatted amount whose digits roll like those of a counter. The text is split into
 * characters: a digit becomes a window onto a strip from 0 to 9, and other signs are plain text.
 * An invisible digit measures the line's height, from which the windows get their size and the
 * strips their offset. Screen readers get the whole amount as one label, and the parts are hidden
 * from them.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, Platform, View, type StyleProp, type TextStyle } from 'react-native';
import { useReducedMotion } from '@/components/display';
import { makeStyles, Typography } from '@/design-system/first';
import { onSize } from '../../shared/components/onSize';

type Style = { tickStyle?: StyleProp<TextStyle> };
type Props = Style & {
  /** A formatted amount. */
  value: string;
  testID?: string;
};

/** The amount has to fit into one line on the smallest phone. */
const TYPE = { variant: 'h1', maxFontSizeMultiplier: 1.3 } as const;

/** A number whose digits roll to their new values. */
export function Ticker({ value, tickStyle, testID = 'ticker' }: Props) {
  const styles = useStyles();
  // Zero until the first layout, so the digits can't be seen before then. It is measured without
  // tickStyle, which therefore mustn't change the height of a line.
  const [height, setHeight] = useState(0);
  return (
    <View testID={testID} accessible role="img" aria-label={value} style={styles.row}>
      {/* An invisible digit, to measure the line's height at the phone's font size. */}
      <Typography
        aria-hidden
        {...TYPE}
        testID={`${testID}-value`}
        style={styles.measure}
        onLayout={onSize((layout) => setHeight(layout.height))}
      >
        0
      </Typography>
      {[...value].map((character, place) =>
        /\d/.test(character) ? (
          // A digit is identified by its place from the left.
          <Tick key={place} digit={Number(character)} height={height} tickStyle={tickStyle} />
        ) : (
          // oxlint-disable-next-line react/no-array-index-key
          <Typography aria-hidden key={place} {...TYPE} style={tickStyle}>
            {character}
          </Typography>
        ),
      )}
    </View>
  );
}

/**
 * The order matters, as a digit is found by its position in the strip.
 */
const DIGITS = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9];
const DURATION = 500;

function Tick({ digit, height, tickStyle }: Style & { digit: number; height: number }) {
  const styles = useStyles();
  const goal = -digit * height;
  // Starts at the goal of the first render. On the first display the height is still 0, so the
  // digits then roll up from 0. A digit added later, with the height known, stands at its value at
  // once.
  const [offset] = useState(() => new Animated.Value(goal));
  const holdsStill = useReducedMotion();
  useEffect(() => {
    if (holdsStill) {
      offset.setValue(goal);
      return;
    }
    // Starts after half a second and takes another half. If the goal changes on the way, the
    // cleanup stops this roll and the next one goes on from where the strip stands.
    const roll = Animated.timing(offset, {
      toValue: goal,
      delay: DURATION,
      duration: DURATION,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: Platform.OS !== 'web',
    });
    roll.start();
    return () => roll.stop();
  }, [offset, goal, holdsStill]);
  return (
    <View aria-hidden style={[styles.window, { height }]}>
      <Animated.View style={{ transform: [{ translateY: offset }] }}>
        {DIGITS.map((each) => (
          <Typography key={each} {...TYPE} textAlign="center" style={tickStyle}>
            {each}
          </Typography>
        ))}
      </Animated.View>
    </View>
  );
}

const useStyles = makeStyles(() => ({
  row: { flexDirection: 'row', overflow: 'hidden' },
  measure: { position: 'absolute', opacity: 0 },
  window: { overflow: 'hidden' },
}));
