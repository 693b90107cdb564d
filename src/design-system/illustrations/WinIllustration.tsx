import { Circle, Path, Rect } from '@/design-system/svg';
import { illustration } from './illustration';

/** A winner's cup full of coins. */
export const WinIllustration = illustration(
  240,
  200,
  ({ ground, paper, purple, cyan, cyanDeep, pink, accent }) => (
    <>
      <Circle cx={120} cy={104} r={92} fill={ground} />
      <Path d="M82 70H58c0 34 12 48 34 50M158 70h24c0 34-12 48-34 50" stroke={cyanDeep} strokeWidth={10} />
      <Circle cx={104} cy={46} r={18} fill={accent} />
      <Circle cx={138} cy={38} r={18} fill={pink} />
      <Path d="M76 56h88c0 52-10 82-44 82S76 108 76 56z" fill={cyan} />
      <Path d="M112 134h16v24h-16z" fill={cyanDeep} />
      <Rect x={86} y={156} width={68} height={18} rx={8} fill={purple} />
      <Path
        d="M120 74l7 14 15 2-11 11 3 15-14-7-14 7 3-15-11-11 15-2z"
        fill={paper}
        stroke={paper}
        strokeWidth={3}
        strokeLinejoin="round"
      />
      <Circle cx={40} cy={48} r={6} fill={pink} />
      <Circle cx={204} cy={44} r={5} fill={cyanDeep} />
      <Path d="M28 124l10 8M206 128l-8 10" stroke={accent} strokeWidth={7} strokeLinecap="round" />
      <Path d="M62 26c8-8 16 6 24-2" stroke={purple} strokeWidth={5} strokeLinecap="round" />
    </>
  ),
);
