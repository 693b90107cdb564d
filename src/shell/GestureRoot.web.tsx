import { useEffect, type ReactNode } from 'react';
import { isStrayPress } from './strayPress';

/** Browsers need no gesture handler. This only blocks clicks that were meant for the previous screen. */
export function GestureRoot({ children }: { children: ReactNode }) {
  useEffect(() => {
    const check = (event: MouseEvent) => {
      // `detail` is the browser's count of quick clicks. It is 0 for keys and scripts.
      if (event.detail === 0) return;
      if (!isStrayPress(event.clientX, event.clientY, event.timeStamp) || event.detail === 1) return;
      event.stopPropagation();
      event.preventDefault();
    };
    window.addEventListener('click', check, true);
    return () => window.removeEventListener('click', check, true);
  }, []);
  return children;
}
