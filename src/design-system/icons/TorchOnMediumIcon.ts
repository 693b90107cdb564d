/*
 * Draws an upright torch with a mark on its handle and three rays above.
 */
import { icon } from './icon';

export const TorchOnMediumIcon = icon(
  'M6.5 8h11v1.6a3 3 0 0 1-.6 1.8l-.7.9a3 3 0 0 0-.6 1.8V21a1.5 1.5 0 0 1-1.5 1.5h-4.2A1.5 1.5 0 0 1 8.4 21v-6.9a3 3 0 0 0-.6-1.8l-.7-.9a3 3 0 0 1-.6-1.8zM12 14.5v1.5M12 1.5v3.2M5.8 2.5l1.7 2.6M18.2 2.5l-1.7 2.6',
);
