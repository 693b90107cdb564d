import { Circle, Path, Rect } from '@/design-system/svg';
import { illustration } from './illustration';

/** A deck chair in the sun: there is nothing to do. */
export const RelaxIllustration = illustration(
  209,
  155,
  ({ ground, faint, purple, cyan, cyanDeep, pink, accent }) => (
    <>
      <Rect x={8} y={18} width={193} height={118} rx={54} fill={ground} />
      <Circle cx={158} cy={48} r={17} fill={accent} />
      <Path
        d="M158 20v-7M186 48h7M178 28l5-5M178 68l5 5M138 28l-5-5"
        stroke={accent}
        strokeWidth={6}
        strokeLinecap="round"
      />
      <Path d="M30 136h150" stroke={faint} strokeWidth={8} strokeLinecap="round" />
      <Path d="M62 134l52-44M116 134L72 78" stroke={purple} strokeWidth={7} strokeLinecap="round" />
      <Path d="M46 50l26 42a18 18 0 0 0 15 8h51" stroke={cyan} strokeWidth={15} strokeLinecap="round" />
      <Path d="M58 70l7 11M100 100h14" stroke={pink} strokeWidth={15} />
      <Path d="M138 100v34" stroke={cyanDeep} strokeWidth={7} strokeLinecap="round" />
    </>
  ),
);
