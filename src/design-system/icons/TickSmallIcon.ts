/*
 * Draws the medium tick at a default size of 16.
 */
import { icon } from './icon';

export const TickSmallIcon = icon('M20 6 9 17l-5-5', 16);
