import { Circle, Path, Rect } from '@/design-system/svg';
import { illustration } from './illustration';

/** A new card in its envelope. */
export const CardsInThePostIllustration = illustration(
  135,
  134,
  ({ ground, purple, cyan, cyanDeep, pink, accent }) => (
    <>
      <Circle cx={67} cy={67} r={64} fill={ground} />
      <Rect x={30} y={18} width={75} height={70} rx={9} fill={purple} />
      <Rect x={39} y={28} width={16} height={12} rx={4} fill={accent} />
      <Circle cx={90} cy={34} r={7} fill={pink} />
      <Path
        d="M14 64l53 36 54-36v46a10 10 0 0 1-10 10H24a10 10 0 0 1-10-10z"
        fill={cyan}
        stroke={cyan}
        strokeWidth={4}
        strokeLinejoin="round"
      />
      <Path d="M22 118l30-27M113 118L83 91" stroke={cyanDeep} strokeWidth={6} strokeLinecap="round" />
    </>
  ),
);
