import { Circle, Path } from '@/design-system/svg';
import { illustration, type Palette } from './illustration';

export const TICK = { d: 'M108 135l17 17 34-37', strokeWidth: 13 };

/** A disc for the tick, and something to celebrate. */
export const drawCelebration = ({ ground, faint, purple, cyan, pink, accent }: Palette) => (
  <>
    <Circle cx={133} cy={133} r={116} fill={ground} />
    <Circle cx={133} cy={133} r={84} fill={faint} />
    <Circle cx={133} cy={133} r={58} fill={purple} />
    <Circle cx={52} cy={84} r={11} fill={accent} />
    <Circle cx={214} cy={74} r={11} stroke={cyan} strokeWidth={8} />
    <Circle cx={76} cy={214} r={8} fill={cyan} />
    <Path d="M150 34l10 12M212 190l14 8M36 150l14-4" stroke={pink} strokeWidth={11} strokeLinecap="round" />
    <Path d="M102 40l-4-12M170 228l6 11" stroke={accent} strokeWidth={9} strokeLinecap="round" />
  </>
);

export const SuccessIllustration = illustration(266, 266, (palette) => (
  <>
    {drawCelebration(palette)}
    <Path {...TICK} stroke={palette.paper} strokeLinecap="round" strokeLinejoin="round" />
  </>
));
