import { Circle, Path, Rect } from '@/design-system/svg';
import { illustration } from './illustration';

/** A lock that opens again with time. */
export const LockedOutIllustration = illustration(
  173,
  156,
  ({ ground, paper, purple, cyan, pink, accent }) => (
    <>
      <Circle cx={84} cy={80} r={72} fill={ground} />
      <Path d="M56 68V46a28 28 0 0 1 56 0v22" stroke={cyan} strokeWidth={14} />
      <Rect x={36} y={62} width={96} height={78} rx={20} fill={purple} />
      <Path d="M60 101h0M84 101h0M108 101h0" stroke={pink} strokeWidth={13} strokeLinecap="round" />
      <Circle cx={138} cy={122} r={27} fill={paper} />
      <Circle cx={138} cy={122} r={22} fill={accent} />
      <Path
        d="M138 110v12l8 6"
        stroke={purple}
        strokeWidth={6}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </>
  ),
);
