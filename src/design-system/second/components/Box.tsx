/*
 * Turns style props into the style of a plain view, with no look of its own.
 */
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { createStyleTheme, type ThemeProps } from '../kit/styleTheme';
import { useStyled } from '../kit/useStyled';

/**
 * Empty on purpose of sharing: the image, pressable and scroll view use it too, so a style added
 * here would reach them all.
 */
export const boxTheme = createStyleTheme({});

export type BoxProps = ComponentProps<typeof View> & ThemeProps<typeof boxTheme>;

/** A view that takes style properties with `$` values. */
export function Box(props: BoxProps) {
  return <View {...useStyled(boxTheme, props)} />;
}
