import { Path, Rect } from '@/design-system/svg';
import { illustration } from './illustration';

/** A bill that has earned a star. */
export const BillFeedbackIllustration = illustration(
  88,
  116,
  ({ faint, paper, purple, cyan, pink, accent }) => (
    <>
      <Rect x={6} y={16} width={64} height={92} rx={12} fill={purple} />
      <Rect x={14} y={8} width={64} height={92} rx={12} fill={faint} />
      <Rect x={24} y={20} width={20} height={20} rx={7} fill={cyan} />
      <Path d="M54 26h12M54 35h6M26 52h38M26 63h26" stroke={paper} strokeWidth={5} strokeLinecap="round" />
      <Rect x={24} y={76} width={26} height={11} rx={5.5} fill={pink} />
      <Path
        d="M66 70l5 11 12 1.5-9 8 2.5 12-10.5-6-10.5 6 2.5-12-9-8L61 81z"
        fill={accent}
        stroke={accent}
        strokeWidth={4}
        strokeLinejoin="round"
      />
    </>
  ),
);
