import { Circle, Path, Rect } from '@/design-system/svg';
import { illustration } from './illustration';

/** A bill that leaves its envelope, with a leaf for paperless bills. */
export const BillDeliveryIllustration = illustration(
  202,
  151,
  ({ ground, faint, line, paper, purple, cyan, cyanDeep, pink, accent }) => (
    <>
      <Circle cx={101} cy={78} r={72} fill={ground} />
      <Rect x={62} y={14} width={78} height={88} rx={9} fill={paper} />
      <Rect x={74} y={26} width={22} height={22} rx={7} fill={pink} />
      <Path d="M106 32h22M106 43h14M74 62h54M74 74h40" stroke={line} strokeWidth={6} strokeLinecap="round" />
      <Path d="M44 66h114v62a10 10 0 0 1-10 10H54a10 10 0 0 1-10-10z" fill={cyan} />
      <Path d="M44 66l57 42 57-42v62a10 10 0 0 1-10 10H54a10 10 0 0 1-10-10z" fill={purple} />
      <Path
        d="M47 134l42-35M155 134l-42-35"
        stroke={faint}
        strokeWidth={4}
        strokeLinecap="round"
        opacity={0.5}
      />
      <Path d="M148 60c-4-24 12-38 36-38 2 25-12 39-36 38z" fill={cyanDeep} />
      <Path d="M146 63l22-25" stroke={paper} strokeWidth={4} strokeLinecap="round" />
      <Circle cx={28} cy={48} r={7} fill={accent} />
    </>
  ),
);
