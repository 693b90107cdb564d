import { Path, Rect } from '@/design-system/svg';
import { illustration } from './illustration';

/** A plug that has come out of its socket. */
export const NoInternetIllustration = illustration(
  235,
  155,
  ({ ground, faint, purple, cyan, cyanDeep, accent }) => (
    <>
      <Path
        d="M62 132a44 44 0 0 1-6-87 52 52 0 0 1 98-16 40 40 0 0 1 36 32 36 36 0 0 1-7 71z"
        fill={ground}
      />
      <Path d="M6 130c34 0 22-38 54-38" stroke={purple} strokeWidth={8} strokeLinecap="round" />
      <Rect x={54} y={68} width={42} height={48} rx={14} fill={purple} />
      <Rect x={88} y={78} width={24} height={8} rx={4} fill={cyanDeep} />
      <Rect x={88} y={98} width={24} height={8} rx={4} fill={cyanDeep} />
      <Path d="M229 130c-34 0-22-38-54-38" stroke={cyan} strokeWidth={8} strokeLinecap="round" />
      <Rect x={136} y={64} width={44} height={56} rx={14} fill={cyan} />
      <Rect x={136} y={78} width={14} height={8} rx={4} fill={faint} />
      <Rect x={136} y={98} width={14} height={8} rx={4} fill={faint} />
      <Path d="M124 58V42M112 60l-8-12M136 54l7-10" stroke={accent} strokeWidth={6} strokeLinecap="round" />
    </>
  ),
);
