/*
 * Draws an arrow that points up, above a level line.
 */
import { icon } from './icon';

export const TopUpIcon = icon('M18 9l-6-6-6 6M12 3v14M5 21h14');
