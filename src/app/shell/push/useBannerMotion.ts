import { useCallback, useEffect, useMemo, useState } from 'react';
import { Animated, Easing, PanResponder, Platform } from 'react-native';
import { triggerHaptic } from '@/app/platform/haptics';
import { useReducedMotion } from '@/components/display/useReducedMotion';

/** Above the screen's edge, whatever the banner says. */
const OUTSIDE = -300;
const DURATION = 330;

/**
 * Lets the banner slide in below the phone's upper edge, and out again when it closes or is pushed up. With another
 * `onClose`, which belongs to another message, it comes back if it was about to leave.
 */
export function useBannerMotion(top: number, onClose: () => void) {
  const isReduced = useReducedMotion();
  const [{ opacity, translateY }] = useState(() => ({
    opacity: new Animated.Value(0),
    translateY: new Animated.Value(OUTSIDE),
  }));

  const move = useCallback(
    (value: Animated.Value, toValue: number, easing: (at: number) => number, duration = DURATION) =>
      Animated.timing(value, {
        toValue,
        duration: isReduced ? 0 : duration,
        easing,
        useNativeDriver: Platform.OS !== 'web',
      }),
    [isReduced],
  );

  const appear = useCallback(
    () => Animated.parallel([move(opacity, 1, Easing.linear), move(translateY, top, Easing.elastic(1))]),
    [move, opacity, translateY, top],
  );
  useEffect(() => {
    const motion = appear();
    motion.start();
    return () => motion.stop();
  }, [appear, onClose]);

  const close = useCallback(
    () =>
      Animated.parallel([move(opacity, 0, Easing.linear), move(translateY, OUTSIDE, Easing.ease)]).start(
        ({ finished }) => finished && onClose(),
      ),
    [move, opacity, translateY, onClose],
  );

  const { panHandlers } = useMemo(
    () =>
      PanResponder.create({
        onMoveShouldSetPanResponderCapture: (_, { dy }) => dy < -10,
        onPanResponderRelease: (_, { dy }) => {
          if (dy < -5) {
            triggerHaptic('impactLight', {
              enableVibrateFallback: false,
              ignoreAndroidSystemSettings: false,
            });
            close();
          } else move(translateY, top, Easing.ease, 144).start();
        },
      }),
    [close, move, translateY, top],
  );

  return { style: { opacity, transform: [{ translateY }] }, close, panHandlers };
}
