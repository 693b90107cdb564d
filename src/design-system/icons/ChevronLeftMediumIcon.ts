/*
 * Draws an open angle that points left, 24 wide by default.
 */
import { icon } from './icon';

export const ChevronLeftMediumIcon = icon('M15 18l-6-6 6-6');
