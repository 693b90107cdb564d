/*
 * Draws text in one of the theme's variants and is the base for the labels and messages of other
 * components. The variant picks the font, size and colour, how far the type may grow and the
 * default gap below. Text that `isLive` recognises is drawn by `LiveText` instead.
 */
import type { Ref } from 'react';
import { Text, type TextInstance, type TextProps, type TextStyle } from 'react-native';
import { isLive, LiveText } from '../LiveText';
import { gutter, type Gutter } from './gutter';
import { makeStyles } from './makeStyles';

export type TypographyVariant =
  | 'h1'
  | 'h2'
  | 'h3'
  | 'h4'
  | 'h5'
  | 'body'
  | 'bodyHighlight'
  | 'small'
  | 'smallHighlight'
  | 'xSmall';

export type TypographyProps = TextProps & {
  ref?: Ref<TextInstance>;
  variant?: TypographyVariant;
  gutterBottom?: Gutter;
  textAlign?: TextStyle['textAlign'];
};

/** How far large type grows, so that a balance of £20,000.00 stays in one line on the smallest phone. */
const LARGEST: Partial<Record<TypographyVariant, number>> = { h1: 1.5, h2: 1.5, h3: 1.75 };

export function Typography({ variant = 'body', gutterBottom, textAlign, style, ...others }: TypographyProps) {
  // An `h1` of 32 grows to 48 at most, and a variant missing from `LARGEST` gets no limit here.
  // The caller's props and style come last, so both can override these defaults.
  const styles = useStyles();
  const Element = isLive(others) ? LiveText : Text;
  return (
    <Element
      // The first level is the screen's title.
      aria-level={others.role === 'heading' ? 2 : undefined}
      maxFontSizeMultiplier={LARGEST[variant]}
      {...others}
      style={[
        styles[variant],
        textAlign && { textAlign },
        gutter(gutterBottom, variant === 'h1' ? 2 : 1),
        style,
      ]}
    />
  );
}

const useStyles = makeStyles(({ typography }) => {
  // `heading` and `text` differ in font and in theme colour, so a new variant gets the right
  // colour by using the right one.
  const heading = (fontSize: number, lineHeight: number) => ({
    fontFamily: 'Aeonik-Bold',
    fontWeight: '600' as const,
    fontSize,
    lineHeight,
    color: typography.heading,
    textAlign: 'left' as const,
  });
  const text = (fontSize: number, lineHeight: number) => ({
    fontFamily: 'WorkSans-Regular',
    fontSize,
    lineHeight,
    color: typography.body,
    textAlign: 'left' as const,
  });
  // Has to be spread after `text(...)`, whose regular font it replaces.
  const highlight = { fontFamily: 'WorkSans-SemiBold', fontWeight: '600' as const };
  return {
    h1: heading(32, 40),
    h2: heading(29, 32),
    h3: heading(23, 32),
    h4: heading(18, 24),
    h5: heading(16, 20),
    body: text(16, 24),
    bodyHighlight: { ...text(16, 24), ...highlight },
    small: text(13, 16),
    smallHighlight: { ...text(13, 16), ...highlight },
    xSmall: text(11, 16),
  };
});
