import { Path } from '@/design-system/svg';
import { illustration } from './illustration';
import { drawLogo } from './Logo';

/** The brand's logo with the word "card". */
export const CardLogo = illustration(430, 82, (palette) => (
  <>
    {drawLogo(palette)}
    <Path
      d="M248 36a23 23 0 1 0 0 33M315 29v47M315 52.5a23 23 0 1 1-46 0a23 23 0 1 1 46 0M340 29v47M340 52c0-14 8-23 21-23M422 6v70M422 52.5a23 23 0 1 1-46 0a23 23 0 1 1 46 0"
      stroke={palette.brand}
      strokeWidth={11}
      strokeLinecap="round"
    />
  </>
));
