import { useEffect, useMemo, useState } from 'react';
import { Animated, Easing, PanResponder, Platform } from 'react-native';
import { triggerHaptic } from '@/core/platform/haptics';
import { useReducedMotion } from '@/components/display/useReducedMotion';

/** Above the screen's edge, even for a high banner. */
const OUTSIDE = -300;

/**
 * Slides the banner in from the top, and out when it closes or is pushed up. A new `onClose` means a new message: a
 * banner that is sliding out comes back for it.
 */
export function useBannerMotion(top: number, onClose: () => void) {
  const isReduced = useReducedMotion();
  const [{ opacity, translateY }] = useState(() => ({
    opacity: new Animated.Value(0),
    translateY: new Animated.Value(OUTSIDE),
  }));

  const { appear, close, panHandlers } = useMemo(() => {
    const move = (value: Animated.Value, toValue: number, easing = Easing.ease, duration = 330) =>
      Animated.timing(value, {
        toValue,
        duration: isReduced ? 0 : duration,
        easing,
        useNativeDriver: Platform.OS !== 'web',
      });
    const close = () =>
      Animated.parallel([move(opacity, 0), move(translateY, OUTSIDE)]).start(
        ({ finished }) => finished && onClose(),
      );
    const { panHandlers } = PanResponder.create({
      onMoveShouldSetPanResponderCapture: (_, { dy }) => dy < -10,
      onPanResponderRelease: (_, { dy }) => {
        if (dy < -5) {
          triggerHaptic('impactLight', { enableVibrateFallback: false, ignoreAndroidSystemSettings: false });
          close();
        } else move(translateY, top, Easing.ease, 144).start();
      },
    });
    const appear = () =>
      Animated.parallel([move(opacity, 1), move(translateY, top, Easing.elastic(1))]).start();
    return { appear, close, panHandlers };
  }, [isReduced, opacity, translateY, top, onClose]);

  useEffect(appear, [appear]);
  return { style: { opacity, transform: [{ translateY }] }, close, panHandlers };
}
