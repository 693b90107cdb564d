import { Path, Rect } from '@/design-system/svg';
import { illustration } from './illustration';

/** A shop with an empty window for other elements, from 40 to 285 across and from 56 to 244 down. */
export const ShopWindowIllustration = illustration(
  325,
  275,
  ({ faint, paper, purple, cyan, pink, accent }) => (
    <>
      <Rect x={26} y={30} width={273} height={230} rx={16} fill={purple} />
      <Rect x={40} y={56} width={245} height={188} rx={8} fill={paper} />
      <Rect x={12} y={256} width={301} height={14} rx={7} fill={faint} />
      <Path d="M34 8h257l20 44H14z" fill={cyan} stroke={cyan} strokeWidth={8} strokeLinejoin="round" />
      <Path d="M85 6h52l-4 48H70zM188 6h52l15 48h-63z" fill={pink} />
      <Path
        d="M10 54a30.5 15 0 0 0 61 0a30.5 15 0 0 0 61 0a30.5 15 0 0 0 61 0a30.5 15 0 0 0 61 0a30.5 15 0 0 0 61 0z"
        fill={cyan}
      />
      <Path d="M71 54a30.5 15 0 0 0 61 0zM193 54a30.5 15 0 0 0 61 0z" fill={pink} />
      <Rect x={148} y={248} width={30} height={6} rx={3} fill={accent} />
    </>
  ),
);
