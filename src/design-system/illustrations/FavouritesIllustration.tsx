import { Circle, Path, Rect } from '@/design-system/svg';
import { illustration } from './illustration';

/** A heart on a shopping bag. */
export const FavouritesIllustration = illustration(
  200,
  150,
  ({ ground, paper, purple, cyan, cyanDeep, pink, pinkDeep, accent }) => (
    <>
      <Circle cx={100} cy={74} r={68} fill={ground} />
      <Path d="M82 52V40a18 18 0 0 1 36 0v12" stroke={purple} strokeWidth={7} strokeLinecap="round" />
      <Path d="M58 50h84l8 84a6 6 0 0 1-6 6H56a6 6 0 0 1-6-6z" fill={cyan} />
      <Path d="M50 128l-.5 6a6 6 0 0 0 6 6h89a6 6 0 0 0 6-6l-.5-6z" fill={cyanDeep} />
      <Path
        d="M100 116L80 97a12 12 0 0 1 0-17 12 12 0 0 1 17 0l3 3 3-3a12 12 0 0 1 17 0 12 12 0 0 1 0 17z"
        fill={paper}
      />
      <Path d="M36 44l-5-5a5 5 0 0 1 7-7 5 5 0 0 1 7 7z" fill={pinkDeep} />
      <Path d="M164 60l-7-7a6 6 0 0 1 8-8 6 6 0 0 1 8 8z" fill={pink} />
      <Rect x={150} y={22} width={12} height={12} rx={6} fill={accent} />
    </>
  ),
);
