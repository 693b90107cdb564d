/*
 * Draws a dial, open at the bottom, with its needle up right.
 */
import { icon } from './icon';

export const LimitsIcon = icon('M12 14l4-4M3.34 19a10 10 0 1 1 17.32 0');
