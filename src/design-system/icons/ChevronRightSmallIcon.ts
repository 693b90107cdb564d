/*
 * Draws the medium chevron's line at a default size of 16.
 */
import { icon } from './icon';

export const ChevronRightSmallIcon = icon('M9 18l6-6-6-6', 16);
