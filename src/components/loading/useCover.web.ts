import { useLayoutEffect, useRef } from 'react';
import type { ViewInstance } from 'react-native';

/**
 * The ref of a layer that covers its parent. While it is there, the keyboard can't reach what lies beneath. Afterwards
 * the focus returns to where it was.
 */
export function useCover() {
  const ref = useRef<ViewInstance>(null);
  useLayoutEffect(() => {
    const layer = ref.current as unknown as HTMLElement;
    const focused = document.activeElement;
    const covered = [...layer.parentElement!.children].filter(
      (element) => element !== layer && !element.hasAttribute('inert'),
    );
    for (const element of covered) element.setAttribute('inert', '');
    return () => {
      for (const element of covered) element.removeAttribute('inert');
      if (document.activeElement === document.body && focused instanceof HTMLElement) focused.focus();
    };
  }, []);
  return ref;
}
