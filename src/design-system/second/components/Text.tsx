/*
 * Draws text in the standard font and colour, with variants for weight, decoration and size.
 * `Text` also chooses how the text behaves: `onPress` makes it a link, and `isLive` decides
 * whether `LiveText` draws it. The styling is the same in either case. Other texts, such as choice
 * labels, build on `textTheme`, so changes here reach them.
 */
import type { ComponentProps } from 'react';
import { Text as NativeText } from 'react-native';
import { linkKey } from '../../keys';
import { isLive, LiveText } from '../../LiveText';
import { createStyleTheme, type ThemeProps } from '../kit/styleTheme';
import { useStyled } from '../kit/useStyled';

export const textTheme = createStyleTheme({
  color: '$grey1000',
  fontWeight: '$normal',
  fontFamily: '$body',
  fontStyle: 'normal',
  letterSpacing: '$md',
  _dark: { color: '$darkGrey1000' },
  variants: {
    truncated: { true: { props: { numberOfLines: 1, ellipsizeMode: 'tail' } } },
    bold: { true: { fontWeight: '$bold' } },
    highlight: { true: { fontWeight: '$semibold' } },
    underline: { true: { textDecorationLine: 'underline' } },
    strikeThrough: { true: { textDecorationLine: 'line-through' } },
    italic: { true: { fontStyle: 'italic' } },
    size: {
      xs: { fontSize: '$xs', lineHeight: '$2xs' },
      sm: { fontSize: '$sm', lineHeight: '$2xs' },
      md: { fontSize: '$md', lineHeight: '$lg' },
    },
  },
  defaultProps: { size: 'md' },
});

export type TextProps = ComponentProps<typeof NativeText> & ThemeProps<typeof textTheme>;

const link = { role: 'link', ...linkKey } as const;

/** A text. With `onPress` it is a link. */
export function Text(props: TextProps) {
  // A role that the caller gives, under either name, keeps a pressable text from becoming a link.
  const isLink = props.onPress && !props.role && !props.accessibilityRole;
  // If the answer changes between renders, the element type changes too, and React mounts the text
  // anew.
  const Element = isLive(props) ? LiveText : NativeText;
  return <Element {...(isLink && link)} {...useStyled(textTheme, props)} />;
}
