import { useEffect, useRef } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Its `current` says whether the customer asked the phone for less motion. */
export function useReducedMotion() {
  const isReduced = useRef(false);
  useEffect(() => {
    void AccessibilityInfo.isReduceMotionEnabled().then((answer) => {
      isReduced.current = answer;
    });
  }, []);
  return isReduced;
}
