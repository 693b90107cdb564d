import { Circle, Path, Rect } from '@/design-system/svg';
import { illustration } from './illustration';

/** A shield with a lock. */
export const SecurityIllustration = illustration(147, 150, ({ ground, purple, cyan, cyanDeep, accent }) => (
  <>
    <Circle cx={73} cy={76} r={70} fill={ground} />
    <Path
      d="M75 11.5a9 9 0 0 0-4.5.5L29 27a9 9 0 0 0-6 8.5V71c0 35 20 57 47 69.5a8 8 0 0 0 5 .6z"
      fill={cyan}
    />
    <Path
      d="M73.5 11.4a9 9 0 0 1 3 .6L118 27a9 9 0 0 1 6 8.5V71c0 35-20 57-47 69.5a8 8 0 0 1-3.5.7z"
      fill={cyanDeep}
    />
    <Path d="M58 70V58a15.5 15.5 0 0 1 31 0v12" stroke={purple} strokeWidth={8} />
    <Rect x={47} y={66} width={53} height={42} rx={12} fill={purple} />
    <Path d="M73.5 84v8" stroke={accent} strokeWidth={9} strokeLinecap="round" />
  </>
));
