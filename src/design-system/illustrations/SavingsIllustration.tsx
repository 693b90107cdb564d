import { Circle, Path, Rect } from '@/design-system/svg';
import { illustration } from './illustration';

/** Coins that pile up from month to month. */
export const SavingsIllustration = illustration(169, 104, ({ cyan, cyanDeep, pink, pinkDeep, accent }) => (
  <>
    <Circle cx={126} cy={92} r={58} fill={cyanDeep} fillOpacity={0.25} />
    <Rect x={28} y={84} width={32} height={40} rx={6} fill={pink} />
    <Path d="M28 94h32" stroke={pinkDeep} strokeWidth={3} />
    <Rect x={70} y={62} width={32} height={60} rx={6} fill={cyan} />
    <Path d="M70 74h32M70 88h32" stroke={cyanDeep} strokeWidth={3} />
    <Rect x={112} y={38} width={32} height={80} rx={6} fill={accent} />
    <Path d="M112 51h32M112 66h32M112 81h32" stroke={pink} strokeWidth={3} />
    <Circle cx={86} cy={38} r={8} stroke={accent} strokeWidth={5} />
    <Path d="M40 60l6-8" stroke={cyan} strokeWidth={5} strokeLinecap="round" />
  </>
));
