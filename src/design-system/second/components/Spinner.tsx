/*
 * Draws the native activity indicator in a colour from the theme, with a separate one for dark
 * mode.
 */
import type { ComponentProps } from 'react';
import { ActivityIndicator } from 'react-native';
import { createStyleTheme, type ThemeProps } from '../kit/styleTheme';
import { useLook } from '../kit/useStyled';

export const spinnerTheme = createStyleTheme({ color: '$cyan600', _dark: { color: '$darkCyan700' } });

type SpinnerProps = Omit<ComponentProps<typeof ActivityIndicator>, 'color'> & ThemeProps<typeof spinnerTheme>;

export function Spinner({ style, ...props }: SpinnerProps) {
  const { look, rest } = useLook(spinnerTheme, props);
  // The native indicator reads its colour from a prop, not from its style. The caller's `style`
  // comes last and wins over the look.
  return <ActivityIndicator {...rest} color={look.style.color} style={[look.style, style]} />;
}
