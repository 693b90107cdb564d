/*
 * Draws a clock face with its hands at four o'clock.
 */
import { icon } from './icon';

export const PendingIcon = icon('M2 12a10 10 0 1 0 20 0a10 10 0 1 0 -20 0M12 6v6l4 2');
