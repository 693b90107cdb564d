/*
 * Draws a plus whose two lines cross at the centre.
 */
import { icon } from './icon';

export const AddMediumIcon = icon('M5 12h14M12 5v14');
