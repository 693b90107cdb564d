/*
 * Lays out buttons with a gap that the `space` variant names, `sm` by default. Two spacer themes
 * offer a matching scale as a width or a height, for a separate element between buttons.
 */
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { space } from '../components/stacks';
import { createStyleTheme, type ThemeProps } from '../kit/styleTheme';
import { useStyled } from '../kit/useStyled';

export const buttonGroupTheme = createStyleTheme({
  variants: {
    space,
    isAttached: { true: { gap: 0 } },
  },
  defaultProps: { space: 'sm' },
});

/**
 * The computed key lets one scale serve both directions: for `md`, `spacer('w')` gives `{ w: '$2'
 * }` and `spacer('h')` gives `{ h: '$2' }`. There is no default, so without a `space` the theme
 * sets no size.
 */
const spacer = <Side extends 'w' | 'h'>(side: Side) =>
  createStyleTheme({
    variants: {
      space: {
        xs: { [side]: '$1' },
        sm: { [side]: '$1.5' },
        md: { [side]: '$2' },
        lg: { [side]: '$3' },
        xl: { [side]: '$4' },
      },
    },
  });

export const buttonGroupHSpacerTheme = spacer('w');
export const buttonGroupVSpacerTheme = spacer('h');

/** Buttons with equal space between them. It waits for a screen with such a group. */
export function ButtonGroup(props: ComponentProps<typeof View> & ThemeProps<typeof buttonGroupTheme>) {
  return <View {...useStyled(buttonGroupTheme, props)} />;
}
