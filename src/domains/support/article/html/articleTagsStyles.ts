/*
 * Derives the styles of article elements from the theme's colours and spacing. `Block` looks
 * headings up by level, so the keys `h2` to `h4` have to match the levels in its `headings`.
 */
import type { TextStyle } from 'react-native';
import type { getTheme } from '@/design-system/first';

/** The styles of an article's elements. */
export function getArticleTagStyles({ typography, textLink, spacing }: ReturnType<typeof getTheme>) {
  const color = typography.body;
  const text: TextStyle = { fontSize: 16, lineHeight: 24, color, fontFamily: 'WorkSans-Regular' };
  const heading = (fontSize: number, lineHeight: number): TextStyle => ({
    fontSize,
    lineHeight,
    color,
    fontFamily: 'Aeonik-Bold',
    marginTop: spacing(1),
    marginBottom: spacing(2),
  });
  // Keys after the spread win, so `h2` replaces both margins that `heading` sets.
  return {
    h2: { ...heading(27, 26), marginTop: spacing(2), marginBottom: spacing(1) },
    h3: heading(16, 24),
    h4: heading(14, 22),
    img: { marginTop: spacing(2), marginBottom: spacing(1) },
    p: { ...text, marginBottom: spacing(1) },
    a: {
      color: typography.heading,
      fontFamily: 'WorkSans-SemiBold',
      fontWeight: '600',
      textDecorationLine: 'underline',
      textDecorationColor: textLink.outline,
    } as TextStyle,
    li: text,
  };
}
