import { Platform, type KeyDownEvent } from 'react-native';

const STEPS: Record<string, number> = { ArrowDown: 1, ArrowRight: 1, ArrowUp: -1, ArrowLeft: -1 };

const inBrowser = (press: (event: KeyDownEvent, element: HTMLElement) => void) =>
  Platform.OS === 'web'
    ? { onKeyDown: (event: KeyDownEvent) => press(event, event.currentTarget as unknown as HTMLElement) }
    : null;

const clickOn = (key: string) =>
  inBrowser((event, element) => {
    // A link inside a checkbox's label has keys of its own.
    if (event.nativeEvent.key !== key || event.target !== event.currentTarget) return;
    event.preventDefault();
    element.click();
  });

// These controls react to the same keys as a browser's own ones.

/** For a checkbox or radio button. */
export const spaceKey = clickOn(' ');

/** For a link in a text. */
export const linkKey = Platform.OS === 'web' ? { tabIndex: 0, ...clickOn('Enter') } : null;

/** For a group of radio buttons. */
export const arrowKeys = inBrowser((event, element) => {
  const step = STEPS[event.nativeEvent.key];
  const radios = [...element.querySelectorAll<HTMLElement>('[role=radio]:not([aria-disabled=true])')];
  const current = radios.indexOf(document.activeElement as HTMLElement);
  if (!step || current < 0) return;
  event.preventDefault();
  const next = radios[(current + step + radios.length) % radios.length]!;
  next.focus();
  next.click();
});
