import { Circle, Path, Rect } from '@/design-system/svg';
import { illustration } from './illustration';

/** A camera in front of a document. */
export const CameraIllustration = illustration(
  163,
  133,
  ({ ground, faint, paper, purple, cyan, pink, accent }) => (
    <>
      <Rect x={12} y={6} width={136} height={122} rx={56} fill={ground} />
      <Rect x={42} y={8} width={78} height={52} rx={8} fill={faint} />
      <Path d="M56 24h30M56 38h18" stroke={paper} strokeWidth={6} strokeLinecap="round" />
      <Path d="M58 52l7-13h32l7 13z" fill={purple} stroke={purple} strokeWidth={8} strokeLinejoin="round" />
      <Rect x={24} y={48} width={114} height={72} rx={16} fill={purple} />
      <Circle cx={81} cy={84} r={26} fill={cyan} />
      <Circle cx={81} cy={84} r={14} fill={pink} />
      <Circle cx={122} cy={64} r={6} fill={accent} />
    </>
  ),
);
