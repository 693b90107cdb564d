/*
 * Draws the medium cross at a default size of 16.
 */
import { icon } from './icon';

export const CloseSmallIcon = icon('M18 6 6 18M6 6l12 12', 16);
