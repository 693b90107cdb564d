/*
 * Fills its parent with one colour, taking no space in the layout.
 */
import { StyleSheet, View } from 'react-native';

export type CoverProps = { color: string };

export const Cover = ({ color }: CoverProps) => (
  <View testID="window-cover" style={[StyleSheet.absoluteFill, { backgroundColor: color }]} />
);
