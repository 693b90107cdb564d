import { Circle, Path, Rect } from '@/design-system/svg';
import { illustration } from './illustration';

/** Coins that pile up from month to month. */
export const SavingsIllustration = illustration(169, 104, ({ cyan, cyanDeep, pink, pinkDeep, accent }) => (
  <>
    <Circle cx={134} cy={96} r={58} fill={cyanDeep} fillOpacity={0.25} />
    <Rect x={56} y={84} width={28} height={40} rx={6} fill={pink} />
    <Path d="M56 94h28" stroke={pinkDeep} strokeWidth={3} />
    <Rect x={91} y={64} width={28} height={60} rx={6} fill={cyan} />
    <Path d="M91 76h28M91 90h28" stroke={cyanDeep} strokeWidth={3} />
    <Rect x={126} y={42} width={28} height={80} rx={6} fill={accent} />
    <Path d="M126 55h28M126 70h28M126 85h28" stroke={pink} strokeWidth={3} />
    <Circle cx={105} cy={42} r={7} stroke={accent} strokeWidth={5} />
  </>
));
