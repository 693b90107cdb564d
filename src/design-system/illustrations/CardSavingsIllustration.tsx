import { Circle, Path, Rect } from '@/design-system/svg';
import { illustration } from './illustration';

/** A card with a growing pile of coins. */
export const CardSavingsIllustration = illustration(
  325,
  275,
  ({ ground, faint, paper, purple, cyan, cyanDeep, pink, accent }) => (
    <>
      <Circle cx={162} cy={138} r={130} fill={ground} />
      <Rect x={44} y={62} width={192} height={122} rx={16} fill={purple} />
      <Rect x={64} y={84} width={34} height={26} rx={7} fill={accent} />
      <Path d="M66 150h36M118 150h36" stroke={cyan} strokeWidth={9} strokeLinecap="round" />
      <Circle cx={206} cy={92} r={12} fill={pink} />
      <Circle cx={192} cy={92} r={12} fill={cyan} />
      <Rect x={186} y={196} width={92} height={24} rx={12} fill={accent} stroke={paper} strokeWidth={4} />
      <Rect x={192} y={174} width={92} height={24} rx={12} fill={cyan} stroke={paper} strokeWidth={4} />
      <Rect x={184} y={152} width={92} height={24} rx={12} fill={accent} stroke={paper} strokeWidth={4} />
      <Rect x={190} y={130} width={92} height={24} rx={12} fill={pink} stroke={paper} strokeWidth={4} />
      <Path
        d="M246 110V58M228 74l18-18 18 18"
        stroke={cyanDeep}
        strokeWidth={10}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Circle cx={84} cy={216} r={12} fill={faint} />
      <Path d="M108 222l16 8" stroke={pink} strokeWidth={9} strokeLinecap="round" />
    </>
  ),
);
