import { Path } from '@/design-system/svg';
import type { Palette } from './illustration';

/** The word "Pay" in the logos of phone wallets, to the right of the wallet's own sign. */
export const drawPay = ({ ink }: Palette) => (
  <Path
    d="M42 31V10h7a6.5 6.5 0 0 1 0 13h-7M72 17v14M72 24a6 7 0 1 1-12 0a6 7 0 1 1 12 0M78 17l6 14M90 17l-7 18q-1 3-5 2.5"
    stroke={ink}
    strokeWidth={3}
  />
);
