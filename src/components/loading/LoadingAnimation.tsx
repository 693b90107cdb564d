import { useState } from 'react';
import { Animated, Easing, Platform, View, type ViewProps } from 'react-native';
import { DynamicValue, makeStyles, useDynamicValue } from '@/design-system/first';
import { colors, colorsCommon, colorsDark } from '@/design-system/tokens';
import { useLoop } from './useLoop';

const COLORS = DynamicValue(
  [colorsCommon.brandPrimaryPurple, colors.cyan400, colors.pink300],
  [colorsDark.purple500, colors.cyan400, colors.pink300],
);

function createMotion() {
  const bars = COLORS.light.map(() => new Animated.Value(0));
  const move = (bar: Animated.Value, toValue: number) =>
    Animated.timing(bar, {
      toValue,
      duration: 420,
      easing: Easing.inOut(Easing.cubic),
      useNativeDriver: Platform.OS !== 'web',
    });
  const wave = Animated.stagger(
    160,
    bars.map((bar) => Animated.sequence([move(bar, 1), move(bar, 0)])),
  );
  return { bars, animation: Animated.loop(wave) };
}

/** The branded animation. It is drawn from plain views, so that it is there before anything else has loaded. */
export function LoadingAnimation({ style, ...others }: ViewProps) {
  const styles = useStyles();
  const barColors = useDynamicValue(COLORS);
  const [{ bars, animation }] = useState(createMotion);
  useLoop(animation);
  return (
    <View style={[styles.box, style]} aria-hidden {...others}>
      {bars.map((bar, index) => {
        const translateY = bar.interpolate({ inputRange: [0, 1], outputRange: [9, -9] });
        return (
          <Animated.View
            key={barColors[index]}
            style={[styles.bar, { backgroundColor: barColors[index], transform: [{ translateY }] }]}
          />
        );
      })}
    </View>
  );
}

const useStyles = makeStyles(() => ({
  box: { width: 138, height: 63, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  // In percent, so that the bars grow with the box.
  bar: { width: '10%', height: '70%', marginHorizontal: '3%', borderRadius: 7 },
}));
