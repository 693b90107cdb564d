/*
 * Gives the native pressable the style props of `Box`, as a base for controls that bring their own
 * layout, such as the links in an alert.
 */
import { Pressable as NativePressable } from 'react-native';
import type { PressableProps as BaseProps } from '../kit/StyledPressable';
import type { ThemeProps } from '../kit/styleTheme';
import { useStyled } from '../kit/useStyled';
import { boxTheme } from './Box';

export type PressableProps = BaseProps & ThemeProps<typeof boxTheme>;

/** A press area without a style of its own. */
export function Pressable(props: PressableProps) {
  return <NativePressable {...useStyled(boxTheme, props)} />;
}
