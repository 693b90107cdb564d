import { icon } from './icon';

export const TorchOnMediumIcon = icon(
  'M8 9.5h8v1.8a3 3 0 0 1-.6 1.8l-.3.4a3 3 0 0 0-.6 1.8V20.5a1.5 1.5 0 0 1-1.5 1.5h-2a1.5 1.5 0 0 1-1.5-1.5v-5.200a3 3 0 0 0-.6-1.8l-.3-.4a3 3 0 0 1-.6-1.8zM12 15.5v1.5M12 2v3.5M6.5 3.5l1.5 2.5M17.5 3.5L16 6',
);
