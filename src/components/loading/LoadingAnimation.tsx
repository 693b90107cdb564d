import { useEffect, useState } from 'react';
import { AccessibilityInfo, Animated, Easing, View, type ViewProps } from 'react-native';
import { brand, makeStyles } from '@/design-system/first';

const COLORS = [brand.primary, brand.action, brand.line];
const STEP = 160;

/** The branded animation. It is drawn from plain views, so that it is there before anything else has loaded. */
export function LoadingAnimation({ style, ...others }: ViewProps) {
  const styles = useStyles();
  const [bars] = useState(() => COLORS.map(() => new Animated.Value(0)));

  useEffect(() => {
    const move = (bar: Animated.Value, toValue: number) =>
      Animated.timing(bar, {
        toValue,
        duration: 420,
        easing: Easing.inOut(Easing.cubic),
        useNativeDriver: true,
      });
    const loop = Animated.loop(
      Animated.stagger(
        STEP,
        bars.map((bar) => Animated.sequence([move(bar, 1), move(bar, 0)])),
      ),
    );
    let isShown = true;
    void AccessibilityInfo.isReduceMotionEnabled().then((isReduced) => {
      if (isShown && !isReduced) loop.start();
    });
    return () => {
      isShown = false;
      loop.stop();
    };
  }, [bars]);

  return (
    <View style={[styles.box, style]} aria-hidden {...others}>
      {bars.map((bar, index) => (
        <Animated.View
          key={COLORS[index]}
          style={[
            styles.bar,
            {
              backgroundColor: COLORS[index],
              transform: [{ scaleY: bar.interpolate({ inputRange: [0, 1], outputRange: [0.4, 1] }) }],
            },
          ]}
        />
      ))}
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  box: {
    width: 138,
    height: 63,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: theme.spacing(1),
  },
  bar: { width: 14, height: 56, borderRadius: 7 },
}));
