import { Circle, Path, Rect } from '@/design-system/svg';
import { illustration } from './illustration';

/** A bill from which the month's cashback is taken. */
export const BillReductionIllustration = illustration(
  325,
  275,
  ({ ground, line, paper, purple, cyan, pink, accent }) => (
    <>
      <Circle cx={162} cy={138} r={130} fill={ground} />
      <Rect x={84} y={26} width={140} height={196} rx={14} fill={purple} />
      <Rect x={94} y={36} width={120} height={176} rx={8} fill={paper} />
      <Rect x={108} y={52} width={48} height={16} rx={8} fill={cyan} />
      <Path d="M112 90h56M112 112h42M112 134h50" stroke={line} strokeWidth={9} strokeLinecap="round" />
      <Path d="M184 90h14M184 112h14M184 134h14" stroke={purple} strokeWidth={9} strokeLinecap="round" />
      <Path d="M110 158h88" stroke={line} strokeWidth={4} strokeLinecap="round" />
      <Rect x={108} y={172} width={92} height={26} rx={13} fill={pink} />
      <Path d="M122 185h14M156 185h28" stroke={purple} strokeWidth={7} strokeLinecap="round" />
      <Circle cx={240} cy={194} r={40} fill={paper} />
      <Circle cx={240} cy={194} r={34} fill={accent} />
      <Path d="M224 194h32" stroke={purple} strokeWidth={10} strokeLinecap="round" />
      <Circle cx={66} cy={92} r={17} fill={accent} />
      <Circle cx={52} cy={156} r={11} fill={cyan} />
      <Path d="M262 84l12-12M268 104h16" stroke={pink} strokeWidth={9} strokeLinecap="round" />
    </>
  ),
);
