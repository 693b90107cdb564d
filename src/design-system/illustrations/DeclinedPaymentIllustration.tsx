import { Circle, Path, Rect } from '@/design-system/svg';
import { illustration } from './illustration';

/** A card that was held back. */
export const DeclinedPaymentIllustration = illustration(
  173,
  155,
  ({ ground, paper, purple, cyan, pinkDeep, accent }) => (
    <>
      <Circle cx={84} cy={78} r={72} fill={ground} />
      <Rect x={22} y={38} width={118} height={76} rx={11} fill={purple} />
      <Rect x={35} y={52} width={19} height={15} rx={5} fill={accent} />
      <Path d="M37 84h38M37 97h22" stroke={cyan} strokeWidth={7} strokeLinecap="round" />
      <Circle cx={133} cy={108} r={27} fill={pinkDeep} />
      <Path d="M123 98l20 20M143 98l-20 20" stroke={paper} strokeWidth={8} strokeLinecap="round" />
    </>
  ),
);
