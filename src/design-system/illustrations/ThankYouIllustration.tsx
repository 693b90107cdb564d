import { Circle, Path, Rect } from '@/design-system/svg';
import { illustration } from './illustration';

/** A message that carries a heart. */
export const ThankYouIllustration = illustration(131, 150, ({ ground, purple, cyan, pink, accent }) => (
  <>
    <Circle cx={65} cy={78} r={62} fill={ground} />
    <Path
      d="M38 104h28L44 130a3 3 0 0 1-6-2z"
      fill={purple}
      stroke={purple}
      strokeWidth={4}
      strokeLinejoin="round"
    />
    <Rect x={10} y={28} width={112} height={82} rx={26} fill={purple} />
    <Path
      d="M66 94L44 72a14 14 0 0 1 20-20l2 2 2-2a14 14 0 0 1 20 20z"
      fill={pink}
      stroke={pink}
      strokeWidth={4}
      strokeLinejoin="round"
    />
    <Circle cx={112} cy={20} r={8} fill={accent} />
    <Circle cx={18} cy={126} r={7} stroke={cyan} strokeWidth={5} />
    <Path d="M100 130l10-10" stroke={cyan} strokeWidth={8} strokeLinecap="round" />
  </>
));
