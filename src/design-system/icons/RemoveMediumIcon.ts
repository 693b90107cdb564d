/*
 * Draws a minus, the level line of the plus in `AddMediumIcon`.
 */
import { icon } from './icon';

export const RemoveMediumIcon = icon('M5 12h14');
