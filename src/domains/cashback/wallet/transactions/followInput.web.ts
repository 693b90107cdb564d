import type { ViewInstance } from 'react-native';

/**
 * Opens the panel when the Tab key moves the focus into its body, and closes it when the focus moves to something
 * behind it, so that the focused element is visible. A mouse wheel opens it too. Returns a function that stops this.
 */
export function followInput(panel: ViewInstance, open: (isOpen: boolean) => void) {
  const element = panel as unknown as HTMLElement;
  const parent = element.parentElement!;
  // With `hidden`, the browser would scroll the parent to the focused element, and nothing would scroll it back.
  parent.style.overflow = 'clip';
  const follow = ({ target }: FocusEvent) => {
    const focused = target as HTMLElement;
    if (!focused.matches(':focus-visible')) return;
    if (element.lastElementChild!.contains(focused)) open(true);
    else if (!element.contains(focused)) open(false);
  };
  const scroll = ({ deltaY }: WheelEvent) => {
    if (deltaY > 0) open(true);
  };
  parent.addEventListener('focusin', follow);
  element.addEventListener('wheel', scroll, { passive: true });
  return () => {
    parent.removeEventListener('focusin', follow);
    element.removeEventListener('wheel', scroll);
  };
}
