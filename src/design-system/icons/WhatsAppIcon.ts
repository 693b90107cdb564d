import { icon } from './icon';

/** A receiver in a speech bubble. */
export const WhatsAppIcon = icon(
  'M3 21l1.7-4.6A9 9 0 1 1 8 19.6zM9 8.5c0 3.6 2.9 6.5 6.5 6.5l.9-1.8-2-1-1 1a5.500 5.500 0 0 1-2.600-2.600l1-1-1-2z',
);
