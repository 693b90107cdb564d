import { Circle, Path, Rect } from '@/design-system/svg';
import { illustration } from './illustration';

/** A house with a letter on its way. */
export const AddressIllustration = illustration(
  150,
  150,
  ({ ground, paper, purple, cyan, cyanDeep, pink, accent }) => (
    <>
      <Circle cx={75} cy={75} r={70} fill={ground} />
      <Path d="M38 66h74v50a8 8 0 0 1-8 8H46a8 8 0 0 1-8-8z" fill={cyan} />
      <Path
        d="M28 70l47-40 47 40"
        stroke={purple}
        strokeWidth={12}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path d="M64 124V98a11 11 0 0 1 22 0v26z" fill={cyanDeep} />
      <Rect x={86} y={94} width={50} height={34} rx={6} fill={paper} stroke={purple} strokeWidth={5} />
      <Path
        d="M90 100l21 14 21-14"
        stroke={pink}
        strokeWidth={5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Circle cx={26} cy={36} r={7} fill={accent} />
    </>
  ),
);
