import { Circle, Path, Rect } from '@/design-system/svg';
import { illustration } from './illustration';

/** A card that stays outside of a phone. */
export const NoPayByPhoneIllustration = illustration(
  168,
  150,
  ({ ground, paper, line, purple, cyan, pink, accent }) => (
    <>
      <Circle cx={84} cy={75} r={72} fill={ground} />
      <Rect x={34} y={16} width={68} height={118} rx={13} fill={purple} />
      <Rect x={41} y={24} width={54} height={102} rx={6} fill={paper} />
      <Path d="M52 44h32M52 57h20" stroke={line} strokeWidth={6} strokeLinecap="round" />
      <Rect x={80} y={72} width={70} height={46} rx={7} fill={cyan} />
      <Rect x={89} y={82} width={13} height={10} rx={3} fill={accent} />
      <Circle cx={80} cy={72} r={18} fill={pink} />
      <Path d="M73 65l14 14M87 65L73 79" stroke={paper} strokeWidth={5} strokeLinecap="round" />
    </>
  ),
);
