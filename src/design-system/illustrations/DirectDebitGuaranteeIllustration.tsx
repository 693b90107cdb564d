import { Path, Rect } from '@/design-system/svg';
import { illustration } from './illustration';

/** A bank behind a shield. */
export const DirectDebitGuaranteeIllustration = illustration(190, 100, ({ ground, purple, cyan, pink }) => (
  <>
    <Rect x={10} y={12} width={170} height={80} rx={40} fill={ground} />
    <Path d="M46 36l42-24 42 24z" fill={purple} stroke={purple} strokeWidth={8} strokeLinejoin="round" />
    <Path d="M56 50v26M77 50v26M99 50v26M120 50v26" stroke={cyan} strokeWidth={10} strokeLinecap="round" />
    <Rect x={40} y={82} width={96} height={12} rx={6} fill={purple} />
    <Path
      d="M138 42l22 8v16c0 14-9 23-22 28-13-5-22-14-22-28V50z"
      fill={pink}
      stroke={pink}
      strokeWidth={6}
      strokeLinejoin="round"
    />
    <Path
      d="M129 67l7 7 12-13"
      stroke={purple}
      strokeWidth={6}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </>
));
