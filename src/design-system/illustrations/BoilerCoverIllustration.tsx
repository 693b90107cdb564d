import { Circle, Path, Rect } from '@/design-system/svg';
import { illustration } from './illustration';

/** A boiler that is looked after. */
export const BoilerCoverIllustration = illustration(
  266,
  266,
  ({ ground, paper, line, purple, cyan, pink }) => (
    <>
      <Circle cx={133} cy={133} r={124} fill={ground} />
      <Rect x={80} y={52} width={106} height={136} rx={18} fill={paper} />
      <Circle cx={133} cy={100} r={26} fill={cyan} />
      <Path d="M133 100l12-12" stroke={purple} strokeWidth={7} strokeLinecap="round" />
      <Path d="M104 150h58" stroke={line} strokeWidth={9} strokeLinecap="round" />
      <Path d="M106 188v30M133 188v24M160 188v30" stroke={purple} strokeWidth={9} strokeLinecap="round" />
      <Circle cx={194} cy={184} r={30} fill={pink} />
      <Path
        d="M181 184l9 9 17-18"
        stroke={paper}
        strokeWidth={8}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </>
  ),
);
