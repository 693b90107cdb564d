import { Circle, Path } from '@/design-system/svg';
import { illustration } from './illustration';

/** Two piles of coins, one of which can be taken. */
export const PartlyIllustration = illustration(
  146,
  150,
  ({ ground, faint, purple, cyan, cyanDeep, accent }) => (
    <>
      <Circle cx={73} cy={75} r={68} fill={ground} />
      <Path d="M28 104h38M28 90h38M28 118h38" stroke={faint} strokeWidth={11} strokeLinecap="round" />
      <Path d="M82 118h38M82 104h38" stroke={cyanDeep} strokeWidth={11} strokeLinecap="round" />
      <Path d="M82 90h38M82 76h38" stroke={cyan} strokeWidth={11} strokeLinecap="round" />
      <Circle cx={101} cy={42} r={18} fill={accent} />
      <Path
        d="M101 52V33M93 40l8-8 8 8"
        stroke={purple}
        strokeWidth={5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </>
  ),
);
