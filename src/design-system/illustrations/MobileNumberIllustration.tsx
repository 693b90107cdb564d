import { Circle, Path, Rect } from '@/design-system/svg';
import { illustration } from './illustration';

/** A phone with a keypad, and arrows for the change of its number. */
export const MobileNumberIllustration = illustration(
  147,
  150,
  ({ ground, line, paper, purple, cyan, pink, accent }) => (
    <>
      <Circle cx={73} cy={76} r={70} fill={ground} />
      <Rect x={27} y={8} width={72} height={134} rx={16} fill={purple} />
      <Rect x={34} y={16} width={58} height={118} rx={9} fill={paper} />
      <Rect x={41} y={26} width={44} height={17} rx={8.5} fill={cyan} />
      <Path
        d="M47 60h0M63 60h0M79 60h0M47 78h0M63 78h0M79 78h0M47 96h0M63 96h0M79 96h0M63 114h0"
        stroke={line}
        strokeWidth={11}
        strokeLinecap="round"
      />
      <Circle cx={101} cy={104} r={27} fill={accent} />
      <Path
        d="M88 98h25l-7-7M114 110H89l7 7"
        stroke={purple}
        strokeWidth={6}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Circle cx={119} cy={42} r={6} stroke={pink} strokeWidth={5} />
    </>
  ),
);
