import { type ImageStyle, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';

type Style = ViewStyle | TextStyle | ImageStyle;

/** One record of whatever a caller gives as a style, for those who read properties out of it. */
export function useMergeStyles<S extends Style>(style: StyleProp<S>): S {
  if (!style) return {} as S;
  return Array.isArray(style) ? (StyleSheet.flatten(style) as S) : (style as S);
}
