/*
 * Draws three level lines of equal length, 7 units apart.
 */
import { icon } from './icon';

export const MoreTabIcon = icon('M4 5h16M4 12h16M4 19h16');
