/*
 * Draws a title whose look and accessibility both come from the `size` variant, `h4` by default.
 * Besides styles, the theme carries element props under `props`, such as the role and the heading
 * level, so a size can't be changed without its level unless the caller sets one.
 */
import type { ComponentProps } from 'react';
import { Text } from 'react-native';
import { createStyleTheme, type ThemeProps } from '../kit/styleTheme';
import { useStyled } from '../kit/useStyled';

/**
 * `level(2, 1.5)` gives heading level 2 and lets the system's font setting enlarge the text to at
 * most 1.5 times. `level(4)` leaves the limit undefined. The large sizes have the tighter limits,
 * since they fill a line sooner.
 */
const level = (number: number, maxFontSizeMultiplier?: number) => ({
  'aria-level': number,
  maxFontSizeMultiplier,
});

export const headingTheme = createStyleTheme({
  color: '$grey1000',
  fontWeight: '$bold',
  fontFamily: '$heading',
  _dark: { color: '$darkGrey1000' },
  props: { role: 'heading' },
  variants: {
    truncated: { true: { props: { numberOfLines: 1, ellipsizeMode: 'tail' } } },
    underline: { true: { textDecorationLine: 'underline' } },
    strikeThrough: { true: { textDecorationLine: 'line-through' } },
    size: {
      h1: { props: level(1, 1.5), fontSize: '$4xl', lineHeight: '$3xl' },
      h2: { props: level(2, 1.5), fontSize: '$3xl', lineHeight: '$2xl' },
      h3: { props: level(3, 1.75), fontSize: '$2xl', lineHeight: '$2xl' },
      h4: { props: level(4), fontSize: '$lg', lineHeight: '$lg' },
      h5: { props: level(5), fontSize: '$md', lineHeight: '$sm' },
      h6: {
        props: level(6),
        fontSize: '$md',
        lineHeight: '$lg',
        fontFamily: '$body',
        fontWeight: '$normal',
      },
    },
  },
  defaultProps: { size: 'h4' },
});

export type HeadingProps = ComponentProps<typeof Text> & ThemeProps<typeof headingTheme>;

/** A title. Its size also sets its heading level for screen readers. */
export function Heading(props: HeadingProps) {
  return <Text {...useStyled(headingTheme, props)} />;
}
