/*
 * Draws an open angle that points down, 24 wide by default.
 */
import { icon } from './icon';

export const ChevronDownMediumIcon = icon('M6 9l6 6 6-6');
