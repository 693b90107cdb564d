import type { PropsWithChildren } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type SvgProps = PropsWithChildren<{
  viewBox: string;
  width: number;
  height: number;
  /** The value of `currentColor` in the drawing. */
  color?: string;
  /** The name for screen readers, which skip a drawing without one. */
  title?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}>;
