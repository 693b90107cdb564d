/*
 * Draws an upright torch with a mark on its handle, without rays.
 */
import { icon } from './icon';

export const TorchOffMediumIcon = icon(
  'M8 9.5h8v1.8a3 3 0 0 1-.6 1.8l-.3.4a3 3 0 0 0-.6 1.8V20.5a1.5 1.5 0 0 1-1.5 1.5h-2a1.5 1.5 0 0 1-1.5-1.5v-5.200a3 3 0 0 0-.6-1.8l-.3-.4a3 3 0 0 1-.6-1.8zM12 15.5v1.5',
);
