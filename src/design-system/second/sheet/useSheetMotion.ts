/*
 * Drives a sheet with two animated values: `openness` runs from 0 to 1 as it slides, and `drag`
 * holds the points it is pulled down. They are separate so that a gesture and a slide can add up.
 */
import { useEffect, useMemo, useState } from 'react';
import { AccessibilityInfo, Animated, PanResponder, Platform } from 'react-native';

const DURATION = 220;
// A drag closes the sheet if it is longer or faster than this (points, points per millisecond).
const DISTANCE = 80;
const SPEED = 0.5;

const useNativeDriver = Platform.OS !== 'web';

/** Animates a sheet that slides in and out and can be dragged down. */
export function useSheetMotion(isOpen: boolean, onClose?: () => void) {
  const [{ openness, drag }] = useState(() => ({
    openness: new Animated.Value(0),
    drag: new Animated.Value(0),
  }));
  // Follows `isOpen` only when a motion has finished, which keeps a closing sheet shown until it
  // is out of view.
  const [wasOpen, setWasOpen] = useState(isOpen);

  useEffect(() => {
    let isCurrent = true;
    async function move() {
      const duration = (await AccessibilityInfo.isReduceMotionEnabled()) ? 0 : DURATION;
      // The effect may have been cleaned up during the `await`; an outdated call must not start a
      // motion against the newer one.
      if (!isCurrent) return;
      // Reset only on opening. A sheet dragged shut keeps its offset and slides on from there
      // instead of jumping up first.
      if (isOpen) drag.setValue(0);
      const motion = Animated.timing(openness, { toValue: isOpen ? 1 : 0, duration, useNativeDriver });
      // An interrupted motion reports `finished` as false and leaves `wasOpen` alone.
      motion.start(({ finished }) => finished && setWasOpen(isOpen));
    }
    void move();
    return () => {
      isCurrent = false;
    };
  }, [isOpen, openness, drag]);

  const { panHandlers } = useMemo(() => {
    const goBack = () => Animated.timing(drag, { toValue: 0, duration: DURATION, useNativeDriver }).start();
    return PanResponder.create({
      // Taps and upward moves don't start a drag.
      onMoveShouldSetPanResponder: (_, { dy }) => dy > 4,
      onPanResponderMove: (_, { dy }) => drag.setValue(Math.max(0, dy)),
      // A drag of 50 closes the sheet at a speed of 0.6 but springs back at 0.2.
      onPanResponderRelease: (_, { dy, vy }) =>
        onClose && (dy > DISTANCE || vy > SPEED) ? onClose() : goBack(),
      onPanResponderTerminate: goBack,
    });
  }, [drag, onClose]);

  return { isShown: isOpen || wasOpen, openness, drag, panHandlers };
}
