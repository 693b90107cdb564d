import { Circle, Path, Rect } from '@/design-system/svg';
import { illustration } from './illustration';

/** An open box with nothing in it. */
export const EmptyIllustration = illustration(
  200,
  150,
  ({ ground, purple, cyan, cyanDeep, pink, accent }) => (
    <>
      <Circle cx={100} cy={74} r={68} fill={ground} />
      <Circle cx={100} cy={26} r={9} stroke={cyan} strokeWidth={6} />
      <Circle cx={68} cy={40} r={5} fill={accent} />
      <Path d="M128 44l8-8" stroke={pink} strokeWidth={8} strokeLinecap="round" />
      <Path d="M52 74h96l-12 18H64z" fill={purple} />
      <Path
        d="M52 74L34 92h30l12-18zM148 74l18 18h-30l-12-18z"
        fill={cyanDeep}
        stroke={cyanDeep}
        strokeWidth={6}
        strokeLinejoin="round"
      />
      <Path d="M52 92h96v38a10 10 0 0 1-10 10H62a10 10 0 0 1-10-10z" fill={cyan} />
      <Rect x={84} y={108} width={32} height={8} rx={4} fill={purple} />
    </>
  ),
);
