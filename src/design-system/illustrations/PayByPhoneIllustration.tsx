import { Circle, Path, Rect } from '@/design-system/svg';
import { illustration } from './illustration';

/** A card in a phone, held to a till. */
export const PayByPhoneIllustration = illustration(
  200,
  200,
  ({ ground, paper, line, purple, cyan, pink, accent }) => (
    <>
      <Circle cx={100} cy={100} r={92} fill={ground} />
      <Rect x={56} y={24} width={88} height={156} rx={16} fill={purple} />
      <Rect x={64} y={34} width={72} height={136} rx={8} fill={paper} />
      <Rect x={72} y={50} width={56} height={36} rx={6} fill={cyan} />
      <Rect x={79} y={58} width={11} height={8} rx={3} fill={accent} />
      <Circle cx={118} cy={76} r={4.5} fill={pink} />
      <Path d="M76 104h48M84 118h32" stroke={line} strokeWidth={7} strokeLinecap="round" />
      <Circle cx={100} cy={148} r={10} fill={pink} />
      <Path
        d="M158 72c8 17 8 39 0 56M172 62c11 23 11 53 0 76"
        stroke={cyan}
        strokeWidth={8}
        strokeLinecap="round"
      />
      <Circle cx={30} cy={66} r={6} fill={accent} />
      <Path d="M28 130l9 9" stroke={pink} strokeWidth={8} strokeLinecap="round" />
    </>
  ),
);
