/*
 * Fills the mark as one path in the palette's ink, so it follows the palette, then has drawPay add
 * its part from the same palette.
 */
import { Path } from '@/design-system/svg';
import { illustration } from './illustration';
import { drawPay } from './pay';

export const ApplePayLogo = illustration(96, 40, (palette) => (
  <>
    <Path
      d="M18.4 10.2c1.3 0 3-1.7 5.7-1.7 2.2 0 4.4 1.1 5.8 3.1-4.9 2.9-4.1 9.9 1 12-1.1 3.3-3.9 8.4-7.1 8.4-2 0-2.9-1.3-5.3-1.3s-3.4 1.3-5.3 1.3C9 32 5 25 5 18.7 5 12.3 9 8.6 12.8 8.6c2.5 0 4.3 1.6 5.6 1.6zM18.2 8.3c-.3-3.5 2.6-7 6-7.3.4 3.7-2.8 7.2-6 7.3z"
      fill={palette.ink}
    />
    {drawPay(palette)}
  </>
));
