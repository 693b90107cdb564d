import { Circle, Path, Rect } from '@/design-system/svg';
import { illustration } from './illustration';

/** A house that is lit and warm. */
export const EnergyOfferIllustration = illustration(
  266,
  266,
  ({ ground, paper, line, purple, cyan, pink, accent }) => (
    <>
      <Circle cx={133} cy={133} r={124} fill={ground} />
      <Rect x={66} y={112} width={134} height={104} rx={12} fill={paper} />
      <Path
        d="M48 122l85-72 85 72"
        stroke={purple}
        strokeWidth={18}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Rect x={84} y={134} width={32} height={32} rx={6} fill={accent} />
      <Path d="M84 186h32M84 200h20" stroke={line} strokeWidth={8} strokeLinecap="round" />
      <Rect x={136} y={134} width={46} height={82} rx={8} fill={cyan} />
      <Path
        d="M163 148l-14 28h18l-10 26"
        stroke={purple}
        strokeWidth={8}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Circle cx={214} cy={72} r={11} fill={pink} />
      <Circle cx={44} cy={172} r={8} fill={cyan} />
    </>
  ),
);
