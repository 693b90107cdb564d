import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsScreenInFront } from '@/design-system/useIsScreenInFront';

/** Customers need at least these milliseconds to see what a button says. */
const GLANCE = 700;

/**
 * Keeps touches from the buttons of its parent until the customer can have seen them. It is for buttons that move money
 * or can't be undone. The keyboard and screen readers aren't held up.
 */
export function FirstMoment() {
  const isInFront = useIsScreenInFront();
  const [isOver, setOver] = useState(false);
  useEffect(() => {
    if (!isInFront) return undefined;
    let timer: ReturnType<typeof setTimeout>;
    const drawing = requestAnimationFrame(() => {
      timer = setTimeout(() => setOver(true), GLANCE);
    });
    return () => {
      cancelAnimationFrame(drawing);
      clearTimeout(timer);
      setOver(false);
    };
  }, [isInFront]);
  return isOver ? null : <View aria-hidden style={StyleSheet.absoluteFill} />;
}
