import { Circle, Path } from '@/design-system/svg';
import { illustration, type Palette } from './illustration';

/**
 * Kept apart from the 172 by 82 frame because CardLogo draws the same shapes in a 430-wide one; a
 * coordinate changed here moves both logos.
 */
export const drawLogo = ({ brand, pink }: Palette) => (
  <>
    <Circle cx={40} cy={41} r={31} stroke={brand} strokeWidth={18} />
    <Path d="M50 51l22 22" stroke={pink} strokeWidth={18} strokeLinecap="round" />
    <Path
      d="M101 10l31 62 31-62"
      stroke={brand}
      strokeWidth={18}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </>
);

export const Logo = illustration(172, 82, drawLogo);
