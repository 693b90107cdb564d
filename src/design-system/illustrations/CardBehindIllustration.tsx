import { Path, Rect } from '@/design-system/svg';
import { illustration } from './illustration';

/** A card that lies behind another one and is partly hidden. */
export const CardBehindIllustration = illustration(110, 70, ({ faint, paper, cyan }) => (
  <>
    <Rect width={110} height={70} rx={9} fill={faint} />
    <Rect x={11} y={13} width={16} height={12} rx={4} fill={cyan} />
    <Path d="M13 45h34M13 56h22" stroke={paper} strokeWidth={6} strokeLinecap="round" />
  </>
));
