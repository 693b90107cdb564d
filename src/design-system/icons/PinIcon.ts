/*
 * Draws a wide rounded box with three dots in a row.
 */
import { icon } from './icon';

export const PinIcon = icon(
  'M4 6h16a2 2 0 0 1 2 2v8a2 2 0 0 1 -2 2h-16a2 2 0 0 1 -2 -2v-8a2 2 0 0 1 2 -2zM11.5 12a.5.5 0 1 0 1 0a.5.5 0 1 0-1 0M16.5 12a.5.5 0 1 0 1 0a.5.5 0 1 0-1 0M6.5 12a.5.5 0 1 0 1 0a.5.5 0 1 0-1 0',
);
