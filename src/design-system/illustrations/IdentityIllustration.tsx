import { Circle, Path, Rect } from '@/design-system/svg';
import { illustration } from './illustration';

/** A document with the holder's picture. */
export const IdentityIllustration = illustration(
  163,
  133,
  ({ ground, line, paper, purple, cyan, pink, accent }) => (
    <>
      <Rect x={10} y={6} width={132} height={122} rx={56} fill={ground} />
      <Rect x={16} y={28} width={122} height={82} rx={14} fill={purple} />
      <Rect x={24} y={46} width={106} height={56} rx={7} fill={paper} />
      <Circle cx={50} cy={66} r={9} fill={pink} />
      <Path
        d="M34 94v-2a16 16 0 0 1 32 0v2z"
        fill={pink}
        stroke={pink}
        strokeWidth={2}
        strokeLinejoin="round"
      />
      <Path d="M80 62h38M80 74h28M80 86h20" stroke={line} strokeWidth={6} strokeLinecap="round" />
      <Path d="M28 37h0M38 37h0" stroke={cyan} strokeWidth={6} strokeLinecap="round" />
      <Circle cx={134} cy={102} r={22} fill={accent} />
      <Path
        d="M125 102l7 7 12-13"
        stroke={purple}
        strokeWidth={6}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </>
  ),
);
