import { useEffect, useRef } from 'react';
import { Platform, type LayoutChangeEvent, type TextInstance } from 'react-native';
import { Typography, type TypographyProps } from '@/design-system/first';
import { useIsScreenInFront } from '@/design-system/useIsScreenInFront';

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
export const Title = ({ children, style, ...others }: TypographyProps) => (
  <Typography
    key={String(children)}
    {...others}
    {...useBrowserFocus(children)}
    variant="h3"
    textAlign="center"
    role="heading"
    aria-level={1}
    numberOfLines={1}
    adjustsFontSizeToFit
    minimumFontScale={SMALLEST}
    maxFontSizeMultiplier={1.2}
    onLayout={Platform.OS === 'web' ? fit : undefined}
    style={[style, noRing]}
  >
    {children}
  </Typography>
);

/**
 * Phones go to a new screen's title by themselves. In a browser the focus stays on what was pressed, and is lost with
 * its screen.
 */
function useBrowserFocus(title: unknown) {
  const ref = useRef<TextInstance>(null);
  const isInFront = useIsScreenInFront();
  useEffect(() => {
    if (Platform.OS !== 'web' || !isInFront || !title || hasFocus()) return;
    // It may still be sliding in, and the page would scroll to meet it.
    (ref.current as unknown as HTMLElement).focus({ preventScroll: true });
  }, [isInFront, title]);
  return Platform.OS === 'web' ? { ref, tabIndex: -1 as const } : null;
}

/** Whether something that can be seen has it, such as a field that took it or a tab that was pressed. */
function hasFocus() {
  const { activeElement, body } = document;
  return activeElement !== body && activeElement?.checkVisibility?.({ visibilityProperty: true }) !== false;
}

// A ring is for what can be pressed. The width alone doesn't take away a browser's own.
const noRing = { outlineStyle: 'solid', outlineWidth: 0 } as const;
