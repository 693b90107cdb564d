import { useEffect, useMemo, useState } from 'react';
import { Animated, Easing, PanResponder, Platform } from 'react-native';
import { triggerHaptic } from '@/core/platform/haptics';
import { useReducedMotion } from '../display/useReducedMotion';

/**
 * Animates a toast: it appears, follows a finger down into the room below it, and leaves. `onClose` is called when it
 * has left. `onClose` has to stay the same function, or a new render interrupts the finger.
 */
export function useToastMotion(room: number, onClose: () => void) {
  const isReduced = useReducedMotion();
  const [{ opacity, translateY }] = useState(() => ({
    opacity: new Animated.Value(0),
    translateY: new Animated.Value(0),
  }));

  const { appear, close, panHandlers } = useMemo(() => {
    const move = (value: Animated.Value, toValue: number, duration = 330) =>
      Animated.timing(value, {
        toValue,
        duration: isReduced ? 0 : duration,
        easing: Easing.ease,
        useNativeDriver: Platform.OS !== 'web',
      });
    // A toast that is leaving no longer follows the finger.
    let isLeaving = false;
    const close = () => {
      isLeaving = true;
      Animated.parallel([move(opacity, 0), move(translateY, 300)]).start(
        ({ finished }) => finished && onClose(),
      );
    };
    const { panHandlers } = PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dy }) => dy > 10,
      onPanResponderMove: (_, { dy }) => {
        if (!isLeaving) translateY.setValue(Math.min(Math.max(dy, 0), room));
      },
      onPanResponderRelease: (_, { dy }) => {
        if (isLeaving) return;
        if (dy > 5) {
          triggerHaptic('impactLight', { enableVibrateFallback: false, ignoreAndroidSystemSettings: false });
          close();
        } else move(translateY, 0, 144).start();
      },
    });
    return { appear: () => move(opacity, 1).start(), close, panHandlers };
  }, [isReduced, opacity, translateY, room, onClose]);

  useEffect(appear, [appear]);
  return { style: { opacity, transform: [{ translateY }] }, close, panHandlers };
}
