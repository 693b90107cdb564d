import { Circle, Path, Rect } from '@/design-system/svg';
import { illustration } from './illustration';

/** A bill behind a shield. */
export const BillCoverIllustration = illustration(266, 266, ({ ground, paper, line, purple, cyan, pink }) => (
  <>
    <Circle cx={133} cy={133} r={124} fill={ground} />
    <Rect x={70} y={48} width={92} height={130} rx={12} fill={paper} />
    <Path d="M90 78h52M90 102h52M90 126h30" stroke={line} strokeWidth={8} strokeLinecap="round" />
    <Path d="M168 104l44 16v34c0 30-20 48-44 58-24-10-44-28-44-58v-34z" fill={purple} />
    <Path
      d="M150 156l13 13 24-26"
      stroke={paper}
      strokeWidth={10}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
    <Circle cx={206} cy={70} r={11} fill={pink} />
    <Circle cx={50} cy={190} r={9} fill={cyan} />
  </>
));
