import { Platform, type LayoutChangeEvent } from 'react-native';
import { Typography, type TypographyProps } from '@/design-system/first';

/** How small the letters may become, as a share of their size. */
const SMALLEST = 0.6;

/** Phones fit letters by themselves, a browser doesn't. */
function fit({ nativeEvent }: LayoutChangeEvent) {
  const { target: title } = nativeEvent as unknown as { target: HTMLElement };
  title.style.fontSize = '';
  if (title.scrollWidth <= title.clientWidth) return;
  const size = parseFloat(getComputedStyle(title).fontSize);
  const share = (title.clientWidth - 1) / title.scrollWidth;
  title.style.fontSize = `${size * Math.max(share, SMALLEST)}px`;
}

/** A screen's title: one line, in smaller letters where the phone is narrow or its type large. */
export const Title = ({ children, ...others }: TypographyProps) => (
  <Typography
    key={String(children)}
    {...others}
    variant="h3"
    textAlign="center"
    role="heading"
    aria-level={1}
    numberOfLines={1}
    adjustsFontSizeToFit
    minimumFontScale={SMALLEST}
    onLayout={Platform.OS === 'web' ? fit : undefined}
  >
    {children}
  </Typography>
);
