import { Circle, Path, Rect } from '@/design-system/svg';
import { illustration } from './illustration';

/** Two friends with a gift between them. */
export const ReferIllustration = illustration(
  230,
  230,
  ({ ground, purple, cyan, pink, pinkDeep, accent }) => (
    <>
      <Circle cx={115} cy={115} r={108} fill={ground} />
      <Circle cx={68} cy={84} r={24} fill={purple} />
      <Path d="M24 176v-14a44 44 0 0 1 88 0v24H24z" fill={purple} />
      <Circle cx={162} cy={84} r={24} fill={cyan} />
      <Path d="M118 176v-14a44 44 0 0 1 88 0v24h-88z" fill={cyan} />
      <Rect x={82} y={140} width={66} height={48} rx={6} fill={pink} />
      <Rect x={76} y={124} width={78} height={20} rx={7} fill={pinkDeep} />
      <Path d="M115 126v62" stroke={accent} strokeWidth={11} />
      <Path
        d="M115 122c-22 0-28-22-14-24 10-1 14 12 14 24zM115 122c22 0 28-22 14-24-10-1-14 12-14 24z"
        stroke={accent}
        strokeWidth={8}
        strokeLinejoin="round"
      />
      <Rect x={10} y={185} width={210} height={8} rx={4} fill={purple} />
    </>
  ),
);
