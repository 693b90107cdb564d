/*
 * Draws an arrow to the right, with its tip at (19, 12).
 */
import { icon } from './icon';

export const ArrowRightIcon = icon('M5 12h14M12 5l7 7-7 7');
