/*
 * Draws a native image that takes the same style props as `Box`, and names it for screen readers.
 */
import type { ComponentProps } from 'react';
import { Image as NativeImage } from 'react-native';
import type { StyleProps } from '../kit/styleProps';
import type { ThemeProps } from '../kit/styleTheme';
import { useStyled } from '../kit/useStyled';
import { boxTheme } from './Box';

/**
 * Native props with the names of style props are left out, so that the types of the theme apply to
 * them.
 */
type ImageProps = Omit<ComponentProps<typeof NativeImage>, keyof StyleProps> & ThemeProps<typeof boxTheme>;

export function Image(props: ImageProps) {
  // The label comes after the spread, so `alt` decides it.
  return <NativeImage {...useStyled(boxTheme, props)} aria-label={props.alt} />;
}
