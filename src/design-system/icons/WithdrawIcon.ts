/*
 * Draws an arrow that points down to a level line.
 */
import { icon } from './icon';

export const WithdrawIcon = icon('M12 17V3M6 11l6 6 6-6M19 21H5');
