import { Platform } from 'react-native';

type KeyEvent = { key: string; currentTarget: HTMLElement; preventDefault: () => void };

const STEPS: Record<string, number> = { ArrowDown: 1, ArrowRight: 1, ArrowUp: -1, ArrowLeft: -1 };

const inBrowser = (onKeyDown: (event: KeyEvent) => void) => (Platform.OS === 'web' ? { onKeyDown } : null);

const clickOn = (key: string) =>
  inBrowser((event) => {
    if (event.key !== key) return;
    event.preventDefault();
    event.currentTarget.click();
  });

// These controls react to the same keys as a browser's own ones.

/** For a checkbox or radio button. */
export const spaceKey = clickOn(' ');

/** For a link in a text. */
export const linkKey = Platform.OS === 'web' ? { tabIndex: 0, ...clickOn('Enter') } : null;

/** For a group of radio buttons. */
export const arrowKeys = inBrowser((event) => {
  const step = STEPS[event.key];
  const radios = [
    ...event.currentTarget.querySelectorAll<HTMLElement>('[role=radio]:not([aria-disabled=true])'),
  ];
  const current = radios.indexOf(document.activeElement as HTMLElement);
  if (!step || current < 0) return;
  event.preventDefault();
  const next = radios[(current + step + radios.length) % radios.length]!;
  next.focus();
  next.click();
});
