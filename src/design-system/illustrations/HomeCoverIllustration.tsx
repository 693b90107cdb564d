import { Circle, Path, Rect } from '@/design-system/svg';
import { illustration } from './illustration';

/** A house under an umbrella. */
export const HomeCoverIllustration = illustration(
  266,
  266,
  ({ ground, paper, purple, cyan, pink, accent }) => (
    <>
      <Circle cx={133} cy={133} r={124} fill={ground} />
      <Rect x={88} y={150} width={90} height={66} rx={8} fill={paper} />
      <Path
        d="M74 156l59-46 59 46"
        stroke={purple}
        strokeWidth={14}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Rect x={122} y={176} width={24} height={40} rx={4} fill={cyan} />
      <Path d="M48 116a85 72 0 0 1 170 0z" fill={pink} />
      <Path d="M133 40v-10" stroke={purple} strokeWidth={9} strokeLinecap="round" />
      <Circle cx={214} cy={176} r={9} fill={accent} />
    </>
  ),
);
