/*
 * Draws a circle crossed by a diagonal from the upper left.
 */
import { icon } from './icon';

export const DeclinedIcon = icon('M2 12a10 10 0 1 0 20 0a10 10 0 1 0 -20 0M4.929 4.929 19.07 19.071');
