/*
 * Asks the phone for its motion setting once after mounting, then follows changes until the
 * component unmounts.
 */
import { useEffect, useState } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Whether the customer asked the phone for less motion. */
export function useReducedMotion(): boolean {
  // False until the phone has answered, so callers must cope with a later change to true.
  const [isReduced, setIsReduced] = useState(false);
  useEffect(() => {
    void AccessibilityInfo.isReduceMotionEnabled().then(setIsReduced);
    const subscription = AccessibilityInfo.addEventListener('reduceMotionChanged', setIsReduced);
    return () => subscription.remove();
  }, []);
  return isReduced;
}
