import { Circle, Path, Rect } from '@/design-system/svg';
import { illustration } from './illustration';

/** A bill that is still being written. */
export const BillIllustration = illustration(
  266,
  266,
  ({ ground, line, paper, purple, cyan, pink, accent }) => (
    <>
      <Circle cx={133} cy={133} r={124} fill={ground} />
      <Path
        d="M68 48a16 16 0 0 1 16-16h92a16 16 0 0 1 16 16v176l-15.5-12-15.5 12-15.5-12-15.5 12-15.5-12-15.5 12-15.5-12L68 224z"
        fill={paper}
        stroke={paper}
        strokeWidth={4}
        strokeLinejoin="round"
      />
      <Rect x={86} y={54} width={40} height={40} rx={12} fill={purple} />
      <Path d="M142 66h32M142 82h20" stroke={line} strokeWidth={8} strokeLinecap="round" />
      <Path d="M90 116h52M90 136h40" stroke={line} strokeWidth={8} strokeLinecap="round" />
      <Path d="M164 116h8M164 136h8" stroke={cyan} strokeWidth={8} strokeLinecap="round" />
      <Rect x={86} y={156} width={90} height={26} rx={13} fill={pink} />
      <Circle cx={188} cy={192} r={42} fill={ground} />
      <Circle cx={188} cy={192} r={33} fill={cyan} />
      <Path
        d="M188 173v19l12 10"
        stroke={purple}
        strokeWidth={9}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Circle cx={44} cy={84} r={10} fill={accent} />
    </>
  ),
);
