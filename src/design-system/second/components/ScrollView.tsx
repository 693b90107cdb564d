/*
 * Gives the native scroll view the style props of `Box`, through the same empty theme.
 */
import type { ComponentProps } from 'react';
import { ScrollView as NativeScrollView } from 'react-native';
import type { ThemeProps } from '../kit/styleTheme';
import { useStyled } from '../kit/useStyled';
import { boxTheme } from './Box';

export function ScrollView(props: ComponentProps<typeof NativeScrollView> & ThemeProps<typeof boxTheme>) {
  return <NativeScrollView {...useStyled(boxTheme, props)} />;
}
