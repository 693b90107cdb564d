import { Circle, Path, Rect } from '@/design-system/svg';
import { illustration } from './illustration';

/** A signpost that points both ways. */
export const NotFoundIllustration = illustration(
  283,
  161,
  ({ ground, faint, paper, purple, cyan, pink, accent }) => (
    <>
      <Path d="M20 154c10-58 58-96 122-96s112 38 122 96z" fill={ground} />
      <Circle cx={214} cy={38} r={18} fill={accent} />
      <Path d="M42 154a22 22 0 0 1 44 0zM76 154a14 14 0 0 1 28 0z" fill={faint} />
      <Rect x={136} y={6} width={12} height={148} rx={6} fill={purple} />
      <Path
        d="M112 20h70a10 10 0 0 1 7 3l13 12a7 7 0 0 1 0 10l-13 12a10 10 0 0 1-7 3h-70a10 10 0 0 1-10-10V30a10 10 0 0 1 10-10z"
        fill={cyan}
      />
      <Path d="M116 40h46" stroke={paper} strokeWidth={6} strokeLinecap="round" />
      <Path
        d="M172 70h-66a10 10 0 0 0-7 3L86 85a7 7 0 0 0 0 10l13 12a10 10 0 0 0 7 3h66a10 10 0 0 0 10-10V80a10 10 0 0 0-10-10z"
        fill={pink}
      />
      <Path d="M124 90h42" stroke={paper} strokeWidth={6} strokeLinecap="round" />
      <Rect x={8} y={151} width={267} height={6} rx={3} fill={purple} />
    </>
  ),
);
