/*
 * Draws the medium chevron's line at a default size of 16.
 */
import { icon } from './icon';

export const ChevronDownSmallIcon = icon('M6 9l6 6 6-6', 16);
