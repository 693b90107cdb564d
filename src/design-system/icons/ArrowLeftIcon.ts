/*
 * Draws an arrow to the left, with its tip at (5, 12).
 */
import { icon } from './icon';

export const ArrowLeftIcon = icon('M12 19l-7-7 7-7M19 12H5');
