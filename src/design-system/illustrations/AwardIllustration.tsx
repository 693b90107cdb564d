import { Circle, Path } from '@/design-system/svg';
import { illustration } from './illustration';

/** A medal on its ribbon. */
export const AwardIllustration = illustration(266, 266, ({ ground, paper, purple, cyan, pink, accent }) => (
  <>
    <Circle cx={133} cy={133} r={124} fill={ground} />
    <Path d="M92 140l-22 82 34-10 20 28 24-76z" fill={cyan} />
    <Path d="M174 140l22 82-34-10-20 28-24-76z" fill={pink} />
    <Circle cx={133} cy={112} r={66} fill={accent} />
    <Circle cx={133} cy={112} r={48} fill={paper} />
    <Path
      d="M133 82l9 19 21 3-15 15 4 21-19-10-19 10 4-21-15-15 21-3z"
      fill={purple}
      stroke={purple}
      strokeWidth={4}
      strokeLinejoin="round"
    />
    <Circle cx={48} cy={92} r={9} fill={pink} />
    <Circle cx={222} cy={102} r={9} fill={cyan} />
  </>
));
