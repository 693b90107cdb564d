import { Circle, Path, Rect } from '@/design-system/svg';
import { illustration } from './illustration';

/** A card in the shop's terminal. */
export const ChipAndPinIllustration = illustration(
  244,
  150,
  ({ ground, line, paper, purple, cyan, cyanDeep, pink, accent }) => (
    <>
      <Rect x={10} y={20} width={224} height={118} rx={48} fill={ground} />
      <Rect x={82} y={8} width={80} height={104} rx={14} fill={cyan} />
      <Rect x={93} y={20} width={58} height={28} rx={6} fill={paper} />
      <Path d="M104 34h0M116 34h0M128 34h0M140 34h0" stroke={purple} strokeWidth={7} strokeLinecap="round" />
      <Path
        d="M102 62h0M122 62h0M142 62h0M102 77h0M122 77h0M142 77h0"
        stroke={cyanDeep}
        strokeWidth={10}
        strokeLinecap="round"
      />
      <Rect x={92} y={90} width={60} height={6} rx={3} fill={cyanDeep} />
      <Path d="M96 93h52v44a8 8 0 0 1-8 8h-36a8 8 0 0 1-8-8z" fill={purple} />
      <Rect x={114} y={102} width={16} height={13} rx={4} fill={accent} />
      <Circle cx={36} cy={52} r={8} fill={accent} />
      <Circle cx={208} cy={104} r={8} stroke={pink} strokeWidth={6} />
      <Path d="M198 44l10-8M48 112l-10 8" stroke={line} strokeWidth={8} strokeLinecap="round" />
    </>
  ),
);
