import { useImperativeHandle, type Ref } from 'react';
import { Animated } from 'react-native';
import { Path } from '@/design-system/svg';

type Props = {
  ref?: Ref<object>;
  d: string;
  stroke: string;
  strokeWidth: number;
  /** Of the line, in its own drawing. */
  length: number;
  /** What is still to be drawn of it. */
  left: number;
};

// It takes these alone, since the animated component adds what a browser's drawing doesn't know.
function Line({ ref, d, stroke, strokeWidth, length, left }: Props) {
  // Animated values reach a component through its ref, and one that can do nothing by itself is drawn anew.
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

/** A line in a drawing, of which an animated value says how much is there. */
export const DrawnLine = Animated.createAnimatedComponent(Line);
