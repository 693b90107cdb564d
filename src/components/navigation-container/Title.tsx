import { useEffect, useRef } from 'react';
import { Platform, type LayoutChangeEvent, type TextInstance } from 'react-native';
import { Typography, type TypographyProps } from '@/design-system/first';
import { useIsScreenInFront } from '@/design-system/useIsScreenInFront';

/** The smallest size of the title, as a share of the normal one. */
const SMALLEST = 0.6;

/** Shrinks a long title in browsers. Phones do that by themselves. */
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
 * Moves the browser's focus to the title of a new screen. Otherwise it stays on the control that was pressed, and is
 * lost with that control's screen. Screen readers on phones find the title by themselves.
 */
function useBrowserFocus(title: unknown) {
  const ref = useRef<TextInstance>(null);
  const isInFront = useIsScreenInFront();
  useEffect(() => {
    if (Platform.OS !== 'web' || !isInFront || !title || hasFocus()) return;
    // The screen may still be sliding in, and the page would scroll to the title.
    (ref.current as unknown as HTMLElement).focus({ preventScroll: true });
  }, [isInFront, title]);
  return Platform.OS === 'web' ? { ref, tabIndex: -1 as const } : null;
}

/** Whether a visible element has the focus already, such as a field with `autoFocus` or a tab that was pressed. */
function hasFocus() {
  const { activeElement, body } = document;
  return activeElement !== body && activeElement?.checkVisibility?.({ visibilityProperty: true }) !== false;
}

// Only controls show a focus ring. The width alone doesn't remove the browser's own ring.
const noRing = { outlineStyle: 'solid', outlineWidth: 0 } as const;
