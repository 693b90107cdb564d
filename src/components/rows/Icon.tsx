import type { ComponentType } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { type DynamicValue, useDynamicValue } from '@/design-system/first';

type Drawing = ComponentType<{ width?: number; height?: number; style?: StyleProp<TextStyle> }>;

/** A drawing, or a pair of drawings for light and dark mode. */
export type RowIcon = Drawing | DynamicValue<Drawing>;

export const ICON_SIZE = 24;

export function Icon({ icon, style }: { icon: RowIcon; style?: StyleProp<TextStyle> }) {
  const Drawing = useDynamicValue(icon) as Drawing;
  return <Drawing width={ICON_SIZE} height={ICON_SIZE} style={style} />;
}
