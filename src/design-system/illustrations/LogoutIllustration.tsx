import { Circle, Path, Rect } from '@/design-system/svg';
import { illustration } from './illustration';

/** An open door and the way out. */
export const LogoutIllustration = illustration(200, 122, ({ ground, paper, purple, cyan, pink, accent }) => (
  <>
    <Rect x={20} y={14} width={160} height={100} rx={50} fill={ground} />
    <Path d="M62 114V20A10 10 0 0 1 72 10h44a10 10 0 0 1 10 10v94z" fill={purple} />
    <Path d="M72 114V20h44v94z" fill={paper} />
    <Path d="M72 20l24 12a6 6 0 0 1 4 6v76H72z" fill={cyan} />
    <Circle cx={91} cy={72} r={4} fill={accent} />
    <Path
      d="M112 68h48M146 52l16 16-16 16"
      stroke={pink}
      strokeWidth={10}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
    <Rect x={36} y={111} width={128} height={6} rx={3} fill={purple} />
  </>
));
