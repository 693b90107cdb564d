import { RootNavigation } from '@/core/navigation';

/** Within these milliseconds and points of the first press, a second one was meant for the previous screen. */
const HASTE = 400;
const REACH = 32;

let last = { x: 0, y: 0, time: -HASTE, screen: '' };

/**
 * Whether a press was meant for the previous screen: it follows another press at the same place too soon. `time` is
 * the moment of the touch, since a phone that is busy opening a screen handles it late.
 */
export function isStrayPress(x: number, y: number, time: number): boolean {
  const press = { x, y, time, screen: RootNavigation.getCurrentRoute()?.key ?? '' };
  const isSamePlace = Math.hypot(x - last.x, y - last.y) < REACH;
  const isStray = isSamePlace && press.time - last.time < HASTE && press.screen !== last.screen;
  if (!isStray) last = press;
  return isStray;
}
