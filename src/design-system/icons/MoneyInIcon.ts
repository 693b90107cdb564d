/*
 * Draws a diagonal arrow that points to the lower left.
 */
import { icon } from './icon';

export const MoneyInIcon = icon('M17 7 7 17M17 17H7V7');
