import { Circle, Path, Rect } from '@/design-system/svg';
import { illustration } from './illustration';

/** A phone that shows the customer's services. */
export const ServicesIllustration = illustration(
  246,
  246,
  ({ ground, line, paper, purple, cyan, pink, pinkDeep, accent }) => (
    <>
      <Circle cx={123} cy={126} r={112} fill={ground} />
      <Rect x={68} y={18} width={110} height={210} rx={24} fill={purple} />
      <Rect x={78} y={28} width={90} height={190} rx={15} fill={paper} />
      <Path d="M90 48h34" stroke={purple} strokeWidth={8} strokeLinecap="round" />
      <Path d="M90 64h56" stroke={line} strokeWidth={7} strokeLinecap="round" />
      <Rect x={88} y={80} width={32} height={42} rx={9} fill={cyan} />
      <Rect x={126} y={80} width={32} height={42} rx={9} fill={pink} />
      <Rect x={88} y={128} width={32} height={42} rx={9} fill={accent} />
      <Rect x={126} y={128} width={32} height={42} rx={9} fill={pinkDeep} />
      <Path
        d="M100 92h0M138 92h0M100 140h0M138 140h0"
        stroke={paper}
        strokeWidth={10}
        strokeLinecap="round"
      />
      <Path d="M94 204h0M110 204h0M126 204h0M142 204h0" stroke={line} strokeWidth={8} strokeLinecap="round" />
    </>
  ),
);
