import { type ImageStyle, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';

type Style = ViewStyle | TextStyle | ImageStyle;

/** Merges a style prop into one record, for components that read single properties from it. */
export function useMergeStyles<S extends Style>(style: StyleProp<S>): S {
  if (!style) return {} as S;
  return Array.isArray(style) ? (StyleSheet.flatten(style) as S) : (style as S);
}
