/*
 * Draws an open angle that points right, 24 wide by default.
 */
import { icon } from './icon';

export const ChevronRightMediumIcon = icon('M9 18l6-6-6-6');
