import { Circle, Path, Rect } from '@/design-system/svg';
import { illustration } from './illustration';

/** A payment card with a cross. */
export const PaymentFailedIllustration = illustration(
  155,
  150,
  ({ ground, paper, purple, cyan, cyanDeep, pinkDeep, accent }) => (
    <>
      <Circle cx={77} cy={74} r={68} fill={ground} />
      <Rect x={18} y={36} width={112} height={74} rx={12} fill={cyan} />
      <Rect x={18} y={52} width={112} height={15} fill={purple} />
      <Rect x={30} y={80} width={24} height={16} rx={4} fill={accent} />
      <Path d="M66 88h22" stroke={cyanDeep} strokeWidth={8} strokeLinecap="round" />
      <Circle cx={120} cy={106} r={25} fill={pinkDeep} />
      <Path d="M111 97l18 18M129 97l-18 18" stroke={paper} strokeWidth={7} strokeLinecap="round" />
    </>
  ),
);
