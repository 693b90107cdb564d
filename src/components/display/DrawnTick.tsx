/*
 * Joins a fixed celebration drawing with a tick that an animated value uncovers. The value starts
 * at the full length of the line, which hides the tick, and runs down to 0, which shows it whole.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { illustration } from '@/design-system/illustrations/illustration';
import { drawCelebration, TICK } from '@/design-system/illustrations/SuccessIllustration';
import { DrawnLine } from './DrawnLine';
import { useReducedMotion } from './useReducedMotion';

/** The length of the tick's line, in the units of the drawing. */
const LENGTH = 75;

/**
 * Made once at module level, so that it stays the same component between renders and the tick
 * isn't mounted anew.
 */
const Celebration = illustration(266, 266, (palette) => (
  <>
    {drawCelebration(palette)}
    <Tick color={palette.paper} />
  </>
));

/** The illustration of a success. Its tick draws itself once. */
export const DrawnTick = ({ size = 180 }: { size?: number }) => <Celebration width={size} height={size} />;

function Tick({ color }: { color: string }) {
  const isStill = useReducedMotion();
  // The initialiser runs on the first render alone, so later renders keep the value and its
  // progress.
  const [left] = useState(() => new Animated.Value(LENGTH));
  useEffect(() => {
    // On a phone, `isStill` can turn true shortly after mounting. The effect then stops the
    // running motion and finishes the line at once from where it is.
    const motion = Animated.timing(left, {
      toValue: 0,
      duration: isStill ? 0 : 300,
      delay: isStill ? 0 : 150,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: false,
    });
    motion.start();
    return () => motion.stop();
  }, [left, isStill]);
  return <DrawnLine {...TICK} stroke={color} length={LENGTH} left={left} />;
}
