import { Circle, Path, Rect } from '@/design-system/svg';
import { illustration } from './illustration';

/** A document under a magnifying glass. */
export const CheckingIllustration = illustration(
  163,
  133,
  ({ ground, line, paper, purple, cyan, pink, accent }) => (
    <>
      <Rect x={10} y={6} width={132} height={122} rx={56} fill={ground} />
      <Rect x={20} y={26} width={110} height={76} rx={12} fill={purple} />
      <Rect x={28} y={34} width={94} height={60} rx={6} fill={paper} />
      <Circle cx={50} cy={54} r={9} fill={pink} />
      <Path d="M36 82a14 14 0 0 1 28 0z" fill={pink} />
      <Path d="M76 50h34M76 64h22" stroke={line} strokeWidth={6} strokeLinecap="round" />
      <Path d="M126 106l18 18" stroke={purple} strokeWidth={11} strokeLinecap="round" />
      <Circle cx={110} cy={90} r={24} fill={paper} stroke={cyan} strokeWidth={9} />
      <Circle cx={110} cy={90} r={7} fill={accent} />
    </>
  ),
);
