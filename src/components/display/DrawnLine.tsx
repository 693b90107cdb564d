import { useImperativeHandle, type Ref } from 'react';
import { Animated } from 'react-native';
import { Path } from '@/design-system/svg';

type Props = {
  ref?: Ref<object>;
  d: string;
  stroke: string;
  strokeWidth: number;
  /** The length of the line, in the units of the drawing. */
  length: number;
  /** The part of the length that isn't drawn yet. */
  left: number;
};

// Passes on these props alone, since the animated component adds others that a browser's SVG elements don't know.
function Line({ ref, d, stroke, strokeWidth, length, left }: Props) {
  // An animated value updates a component through its ref, or renders it again if the ref has no methods.
  useImperativeHandle(ref, () => ({}), []);
  return (
    <Path
      d={d}
      stroke={stroke}
      strokeWidth={strokeWidth}
      strokeLinecap="round"
      strokeLinejoin="round"
      strokeDasharray={`${length}`}
      strokeDashoffset={left}
    />
  );
}

/** A line in a drawing, which an animated `left` draws bit by bit. */
export const DrawnLine = Animated.createAnimatedComponent(Line);
