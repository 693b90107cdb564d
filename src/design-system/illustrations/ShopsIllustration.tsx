import { Circle, Path, Rect } from '@/design-system/svg';
import { illustration } from './illustration';

/** Two shops under their awnings. */
export const ShopsIllustration = illustration(
  200,
  150,
  ({ ground, paper, purple, cyan, cyanDeep, pink, pinkDeep, accent }) => (
    <>
      <Circle cx={100} cy={74} r={68} fill={ground} />
      <Rect x={28} y={62} width={70} height={72} rx={6} fill={paper} />
      <Rect x={40} y={84} width={22} height={50} rx={4} fill={purple} />
      <Rect x={70} y={84} width={18} height={24} rx={3} fill={cyan} />
      <Path d="M22 62l8-22h66l8 22z" fill={cyan} />
      <Path d="M22 62h20v8a10 10 0 0 1-20 0zM63 62h20v8a10 10 0 0 1-20 0z" fill={cyanDeep} />
      <Path d="M42 62h21v8a10 10 0 0 1-21 0zM83 62h21v8a10 10 0 0 1-21 0z" fill={cyan} />
      <Rect x={112} y={78} width={60} height={56} rx={6} fill={paper} />
      <Rect x={144} y={96} width={18} height={38} rx={4} fill={purple} />
      <Rect x={120} y={96} width={16} height={20} rx={3} fill={accent} />
      <Path d="M106 78l8-18h56l8 18z" fill={pink} />
      <Path d="M106 78h18v7a9 9 0 0 1-18 0zM142 78h18v7a9 9 0 0 1-18 0z" fill={pinkDeep} />
      <Path d="M124 78h18v7a9 9 0 0 1-18 0zM160 78h18v7a9 9 0 0 1-18 0z" fill={pink} />
      <Rect x={18} y={132} width={164} height={6} rx={3} fill={purple} />
      <Circle cx={150} cy={34} r={7} stroke={accent} strokeWidth={5} />
    </>
  ),
);
