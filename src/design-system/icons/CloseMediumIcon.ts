/*
 * Draws a cross of two diagonals that meet at the centre.
 */
import { icon } from './icon';

export const CloseMediumIcon = icon('M18 6 6 18M6 6l12 12');
