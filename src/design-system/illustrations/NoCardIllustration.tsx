import { Circle, Path, Rect } from '@/design-system/svg';
import { illustration } from './illustration';

/** A card that stays where it is. */
export const NoCardIllustration = illustration(
  163,
  133,
  ({ ground, faint, paper, purple, cyan, pinkDeep, accent }) => (
    <>
      <Rect x={10} y={6} width={132} height={122} rx={56} fill={ground} />
      <Rect x={30} y={22} width={104} height={68} rx={10} fill={faint} />
      <Rect x={16} y={36} width={114} height={74} rx={11} fill={purple} />
      <Rect x={28} y={50} width={20} height={15} rx={4} fill={accent} />
      <Path d="M30 92h22M62 92h22" stroke={cyan} strokeWidth={6} strokeLinecap="round" />
      <Circle cx={130} cy={98} r={28} fill={paper} />
      <Circle cx={130} cy={98} r={23} fill={pinkDeep} />
      <Path d="M130 87v12M130 109h0" stroke={paper} strokeWidth={6} strokeLinecap="round" />
    </>
  ),
);
