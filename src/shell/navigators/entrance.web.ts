import type { ViewStyle } from 'react-native';

/** In browsers the stack shows a new screen without an animation, so these styles animate it. */
const moves: Record<string, object> = {
  slide_from_right: { from: { opacity: 0, transform: 'translateX(48px)' } },
  slide_from_bottom: { from: { opacity: 0, transform: 'translateY(64px)' } },
};

const motion = (animationKeyframes: object, animationDuration: string) =>
  // The page of unit tests has no `matchMedia`, and no animations.
  typeof matchMedia === 'function' && !matchMedia('(prefers-reduced-motion: reduce)').matches
    ? ({ animationKeyframes, animationDuration, animationTimingFunction: 'ease-out' } as ViewStyle)
    : undefined;

export const entranceOf = (animation: string | undefined) => {
  const move = moves[animation ?? ''];
  return move && motion(move, '200ms');
};

export const tabEntrance = motion({ from: { opacity: 0.3 } }, '150ms');
