import { Path, Rect } from '@/design-system/svg';
import { illustration } from './illustration';

/** A cone in front of a screen that is being repaired. */
export const ErrorIllustration = illustration(
  191,
  150,
  ({ ground, line, paper, purple, cyan, pink, pinkDeep }) => (
    <>
      <Rect x={8} y={10} width={150} height={120} rx={40} fill={ground} />
      <Rect x={28} y={30} width={110} height={84} rx={12} fill={purple} />
      <Rect x={36} y={50} width={94} height={56} rx={6} fill={paper} />
      <Path d="M40 40h0M50 40h0M60 40h0" stroke={cyan} strokeWidth={6} strokeLinecap="round" />
      <Path d="M50 66h48M50 80h30" stroke={line} strokeWidth={7} strokeLinecap="round" />
      <Path d="M127 56a7.3 7.3 0 0 1 14 0l23 76h-60z" fill={pink} />
      <Path d="M120.9 76H147.1L151.6 91H116.4zM111.6 107H156.4L160.7 121H107.3z" fill={paper} />
      <Rect x={92} y={128} width={84} height={12} rx={6} fill={pinkDeep} />
    </>
  ),
);
