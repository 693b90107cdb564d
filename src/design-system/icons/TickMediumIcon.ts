/*
 * Draws a tick without a circle, 24 wide by default.
 */
import { icon } from './icon';

export const TickMediumIcon = icon('M20 6 9 17l-5-5');
