import { Circle, Path, Rect } from '@/design-system/svg';
import { illustration } from './illustration';

/** A new card, with a code on its sticker. */
export const CardWithStickerIllustration = illustration(110, 70, ({ purple, paper, cyan, pink, accent }) => (
  <>
    <Rect width={110} height={70} rx={9} fill={purple} />
    <Rect x={11} y={11} width={16} height={12} rx={4} fill={accent} />
    <Circle cx={95} cy={17} r={6} fill={pink} />
    <Rect x={11} y={33} width={88} height={24} rx={6} fill={paper} />
    <Path
      d="M22 45h0M35 45h0M48 45h0M62 45h0M75 45h0M88 45h0"
      stroke={cyan}
      strokeWidth={7}
      strokeLinecap="round"
    />
  </>
));
