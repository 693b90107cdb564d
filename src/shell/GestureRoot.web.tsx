import { useEffect, type ReactNode } from 'react';
import { isStrayPress } from '@/core/strayPress';

/** Notes when each new part of the page was drawn. Returns a function that tells it for an element. */
function watchDrawings(signal: AbortSignal) {
  const times = new WeakMap<Node, number>();
  const observer = new MutationObserver((changes) => {
    const parts = changes.flatMap(({ type, target, addedNodes, removedNodes }) => {
      // The browser's dialogs and the app's sheets stand beside the app. One that closes uncovers everything. The reader
      // of bills measures its fonts there, with a text that nobody sees.
      const [removed] = removedNodes;
      const isUncovered =
        !target.parentElement?.closest('#root') && removed instanceof Element && removed.firstElementChild;
      return type === 'attributes' || isUncovered ? [target] : [...addedNodes];
    });
    for (const part of parts) times.set(part, Infinity);
    requestAnimationFrame(() =>
      setTimeout(() => {
        for (const part of parts) times.set(part, performance.now());
      }),
    );
  });
  // Screens that are covered are hidden from screen readers, and what lies beneath a loader is inert.
  const attributeFilter = ['aria-hidden', 'inert'];
  observer.observe(document.body, { subtree: true, childList: true, attributeFilter });
  signal.addEventListener('abort', () => observer.disconnect());

  return (element: Element) => {
    let latest = -Infinity;
    // A button may change its icon with each press.
    const control = element.closest('[tabindex], a, button, input') ?? element;
    for (let part: Element | null = control; part; part = part.parentElement) {
      latest = Math.max(latest, times.get(part) ?? -Infinity);
    }
    return latest;
  };
}

/**
 * Browsers need no gesture handler. This only blocks clicks that were meant for what was on the display before. A busy
 * browser gives a click to what is there when it handles it.
 */
export function GestureRoot({ children }: { children: ReactNode }) {
  useEffect(() => {
    const end = new AbortController();
    const options = { capture: true, signal: end.signal };
    const drawnAt = watchDrawings(end.signal);
    let time = 0;
    const begin = (event: Event) => (time = event.timeStamp);
    const check = (event: MouseEvent) => {
      // `detail` is the browser's count of quick clicks. It is 0 for keys, screen readers and scripts.
      if (event.detail === 0) return;
      const drawn = drawnAt(event.target as Element);
      const isStray = isStrayPress({ x: event.clientX, y: event.clientY, time }, drawn);
      if (time >= drawn && !(isStray && event.detail > 1)) return;
      event.stopPropagation();
      event.preventDefault();
    };
    window.addEventListener('pointerdown', begin, options);
    window.addEventListener('click', check, options);
    return () => end.abort();
  }, []);
  return children;
}
