import { useEffect, type ReactNode } from 'react';
import { isStrayPress } from './strayPress';

/** A browser's page hears of gestures by itself. This keeps back the presses that were meant for another screen. */
export function GestureRoot({ children }: { children: ReactNode }) {
  useEffect(() => {
    const check = (event: MouseEvent) => {
      // The browser counts the presses of a hurried finger. Keys and scripts count none.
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
