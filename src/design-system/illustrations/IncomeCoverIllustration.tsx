import { Circle, Path, Rect } from '@/design-system/svg';
import { illustration } from './illustration';

/** Money that keeps coming. */
export const IncomeCoverIllustration = illustration(
  266,
  266,
  ({ ground, paper, purple, cyan, pink, accent }) => (
    <>
      <Circle cx={133} cy={133} r={124} fill={ground} />
      <Path d="M62 176c40-8 40 24 80 16s38-30 64-20" stroke={purple} strokeWidth={12} strokeLinecap="round" />
      <Circle cx={133} cy={104} r={46} fill={accent} />
      <Circle cx={133} cy={104} r={32} fill={paper} />
      <Path
        d="M146 92c-12-10-22-2-20 10l2 18h-8 28M116 106h20"
        stroke={purple}
        strokeWidth={7}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Rect x={46} y={200} width={174} height={12} rx={6} fill={cyan} />
      <Circle cx={210} cy={84} r={10} fill={pink} />
    </>
  ),
);
