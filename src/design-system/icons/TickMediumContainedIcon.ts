/*
 * Draws a tick inside a circle.
 */
import { icon } from './icon';

export const TickMediumContainedIcon = icon('M2 12a10 10 0 1 0 20 0a10 10 0 1 0 -20 0M16 9l-5.5 5.5L8 12');
