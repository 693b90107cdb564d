import type { ViewInstance } from 'react-native';

/**
 * Opens a panel for whoever comes to its body by keyboard, and shuts it for who goes on behind it, so that they see
 * where they are. Returns what ends it.
 */
export function followKeyboard(panel: ViewInstance, open: (isOpen: boolean) => void) {
  const element = panel as unknown as HTMLElement;
  const parent = element.parentElement!;
  // The browser would scroll what is merely hidden, for good.
  parent.style.overflow = 'clip';
  const follow = ({ target }: FocusEvent) => {
    const focused = target as HTMLElement;
    if (!focused.matches(':focus-visible')) return;
    if (element.lastElementChild!.contains(focused)) open(true);
    else if (!element.contains(focused)) open(false);
  };
  parent.addEventListener('focusin', follow);
  return () => parent.removeEventListener('focusin', follow);
}
