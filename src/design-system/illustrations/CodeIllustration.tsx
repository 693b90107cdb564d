import { Circle, Path, Rect } from '@/design-system/svg';
import { illustration } from './illustration';

/** A phone that has received a code. */
export const CodeIllustration = illustration(
  147,
  150,
  ({ ground, line, paper, purple, cyan, pink, accent }) => (
    <>
      <Circle cx={73} cy={76} r={70} fill={ground} />
      <Rect x={38} y={8} width={72} height={134} rx={16} fill={purple} />
      <Rect x={45} y={16} width={58} height={118} rx={9} fill={paper} />
      <Path d="M68 125h12" stroke={line} strokeWidth={5} strokeLinecap="round" />
      <Path d="M56 32h24M56 44h36" stroke={line} strokeWidth={6} strokeLinecap="round" />
      <Path d="M38 88h20L38 106z" fill={cyan} stroke={cyan} strokeWidth={4} strokeLinejoin="round" />
      <Rect x={22} y={58} width={104} height={38} rx={16} fill={cyan} />
      <Path d="M44 77h0M64 77h0M84 77h0M104 77h0" stroke={purple} strokeWidth={11} strokeLinecap="round" />
      <Circle cx={122} cy={54} r={11} fill={accent} />
      <Circle cx={128} cy={122} r={6} stroke={pink} strokeWidth={5} />
    </>
  ),
);
