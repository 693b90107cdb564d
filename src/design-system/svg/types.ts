import type { PropsWithChildren } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type SvgProps = PropsWithChildren<{
  viewBox: string;
  width: number;
  height: number;
  /** What `currentColor` stands for inside. */
  color?: string;
  /** Read out by a screen reader, which passes over a drawing without one. */
  title?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}>;
