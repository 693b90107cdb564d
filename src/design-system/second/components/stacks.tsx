/*
 * Lays out children in a row, a column or the centre: each component sends its props through
 * `useStyled` with a theme of its own and spreads the result on a plain `View`.
 */
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { createStyleTheme, type ThemeProps } from '../kit/styleTheme';
import { useStyled } from '../kit/useStyled';

export const space = {
  xs: { gap: '$1' },
  sm: { gap: '$2' },
  md: { gap: '$3' },
  lg: { gap: '$4' },
  xl: { gap: '$5' },
  '2xl': { gap: '$6' },
  '3xl': { gap: '$7' },
  '4xl': { gap: '$8' },
} as const;

/**
 * A variant comes after the base at the same rank, so `reversed` replaces `flexDirection`. Without
 * the prop the choice is the string 'undefined', which matches no key, and the row keeps its
 * order.
 */
export const hStackTheme = createStyleTheme({
  flexDirection: 'row',
  variants: { space, reversed: { true: { flexDirection: 'row-reverse' } } },
});

export const vStackTheme = createStyleTheme({
  flexDirection: 'column',
  variants: { space, reversed: { true: { flexDirection: 'column-reverse' } } },
});

export const centerTheme = createStyleTheme({ alignItems: 'center', justifyContent: 'center' });

type ViewProps = ComponentProps<typeof View>;

export function HStack(props: ViewProps & ThemeProps<typeof hStackTheme>) {
  return <View {...useStyled(hStackTheme, props)} />;
}

export function VStack(props: ViewProps & ThemeProps<typeof vStackTheme>) {
  return <View {...useStyled(vStackTheme, props)} />;
}

export function Center(props: ViewProps & ThemeProps<typeof centerTheme>) {
  return <View {...useStyled(centerTheme, props)} />;
}
