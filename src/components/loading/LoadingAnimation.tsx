import { Easing, View, type ViewProps } from 'react-native';
import { DynamicValue, makeStyles, useDynamicValue } from '@/design-system/first';
import { colors, colorsCommon, colorsDark } from '@/design-system/tokens';
import type { Motion } from './motion';
import { Moving } from './Moving';

const COLORS = DynamicValue(
  [colorsCommon.brandPrimaryPurple, colors.cyan400, colors.pink300],
  [colorsDark.purple500, colors.cyan400, colors.pink300],
);

const ROUND = 1160;
const DELAY = 160;
const RISE = 420;

/** Each bar goes up and down, a little later than the one before it. */
const waves = COLORS.light.map((_, place): Motion => {
  const height = Easing.inOut(Easing.cubic);
  return {
    duration: ROUND,
    property: 'translateY',
    at: (moment) => {
      const rise = (moment * ROUND - place * DELAY) / RISE;
      return 9 - 18 * height(Math.max(0, Math.min(rise, 2 - rise)));
    },
  };
});

/** The branded animation. It is drawn from plain views, so that it is there before anything else has loaded. */
export function LoadingAnimation({ style, ...others }: ViewProps) {
  const styles = useStyles();
  const barColors = useDynamicValue(COLORS);
  return (
    <View style={[styles.box, style]} aria-hidden {...others}>
      {waves.map((wave, place) => (
        <Moving
          key={barColors[place]}
          motion={wave}
          style={[styles.bar, { backgroundColor: barColors[place] }]}
        />
      ))}
    </View>
  );
}

const useStyles = makeStyles(() => ({
  box: { width: 138, height: 63, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  // In percent, so that the bars grow with the box.
  bar: { width: '10%', height: '70%', marginHorizontal: '3%', borderRadius: 7 },
}));
