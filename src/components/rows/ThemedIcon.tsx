import type { ComponentType } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { type DynamicValue, useDynamicValue } from '@/design-system/first';

type Drawing = ComponentType<{ width?: number; height?: number; style?: StyleProp<TextStyle> }>;

/** A drawing, or a pair of drawings for light and dark mode. */
export type RowIcon = Drawing | DynamicValue<Drawing>;

export function ThemedIcon({ icon, style }: { icon: RowIcon; style?: StyleProp<TextStyle> }) {
  const Drawing = useDynamicValue(icon) as Drawing;
  return <Drawing width={24} height={24} style={style} />;
}
