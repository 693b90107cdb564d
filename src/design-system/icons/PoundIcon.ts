/*
 * Draws a pound sign as one curved line and a crossbar.
 */
import { icon } from './icon';

export const PoundIcon = icon('M17 18a2 2 0 0 1-2 2H5a3 3 0 0 0 3-3V8a4 4 0 0 1 8 0M6 12h7');
