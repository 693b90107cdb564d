import { Circle, Path } from '@/design-system/svg';
import { illustration } from './illustration';

/** A rocket on its way. */
export const ComingSoonIllustration = illustration(
  243,
  150,
  ({ ground, paper, purple, cyan, cyanDeep, pink, accent }) => (
    <>
      <Path
        d="M52 134a36 36 0 0 1-4-72 44 44 0 0 1 84-24 46 46 0 0 1 66 30 33 33 0 0 1-4 66z"
        fill={ground}
      />
      <Circle cx={208} cy={28} r={9} stroke={cyan} strokeWidth={6} />
      <Path d="M40 30h0M190 52h0" stroke={accent} strokeWidth={10} strokeLinecap="round" />
      <Path d="M110 104l11 28 11-28z" fill={accent} stroke={accent} strokeWidth={8} strokeLinejoin="round" />
      <Path
        d="M96 70L78 90v18l20-8zM146 70l18 20v18l-20-8z"
        fill={pink}
        stroke={pink}
        strokeWidth={6}
        strokeLinejoin="round"
      />
      <Path
        d="M121 10c-18 14-27 34-27 56 0 14 3 26 8 36h38c5-10 8-22 8-36 0-22-9-42-27-56z"
        fill={purple}
        stroke={purple}
        strokeWidth={4}
        strokeLinejoin="round"
      />
      <Circle cx={121} cy={58} r={14} fill={paper} />
      <Circle cx={121} cy={58} r={8} fill={cyanDeep} />
    </>
  ),
);
