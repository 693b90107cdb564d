import { RootNavigation } from '@/core/navigation';

/** Within this time and distance, a second press was meant for what stood there at the first. */
const HASTE = 400;
const REACH = 32;

let last = { x: 0, y: 0, time: -HASTE, screen: '' };

/**
 * Whether a press was meant for the screen before: it comes so soon after another one, at the same place. The time is
 * that of the finger, since a phone that is busy opening a screen hears of it late.
 */
export function isStrayPress(x: number, y: number, time: number): boolean {
  const press = { x, y, time, screen: RootNavigation.getCurrentRoute()?.key ?? '' };
  const isSamePlace = Math.hypot(x - last.x, y - last.y) < REACH;
  const isStray = isSamePlace && press.time - last.time < HASTE && press.screen !== last.screen;
  if (!isStray) last = press;
  return isStray;
}
