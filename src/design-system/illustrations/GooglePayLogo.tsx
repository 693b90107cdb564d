/*
 * Strokes a four-colour ring with fixed hex values, leaving only drawPay to follow the palette.
 */
import { Path } from '@/design-system/svg';
import { illustration } from './illustration';
import { drawPay } from './pay';

/**
 * Arcs share end points: the second ends at 14.8 + 10.4 = 25.2, where the third starts.
 */
export const GooglePayLogo = illustration(96, 40, (palette) => (
  <>
    <Path d="M24.8 12.2A11 11 0 0 0 7.3 14.8" stroke="#ea4335" strokeWidth={5} />
    <Path d="M7.3 14.8a11 11 0 0 0 0 10.4" stroke="#fbbc04" strokeWidth={5} />
    <Path d="M7.3 25.2a11 11 0 0 0 17.1 3" stroke="#34a853" strokeWidth={5} />
    <Path d="M17 20h11a11 11 0 0 1-3.6 8.200" stroke="#4285f4" strokeWidth={5} />
    {drawPay(palette)}
  </>
));
