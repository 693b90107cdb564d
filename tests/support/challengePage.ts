import { screen } from '@testing-library/react';
import { webPage } from './webPage';

/** Plays the page that asks a card's bank. Its messages carry the key that the app has written into it. */
export async function challengePage() {
  const frame = await screen.findByTestId<HTMLIFrameElement>('3DS2-page');
  const [, key] = /key: '([^']+)'/.exec(frame.srcdoc) ?? [];
  const page = webPage(frame);
  return {
    frame,
    tell: (action: string, times = 1) =>
      page.tell('message', { data: JSON.stringify({ action, data: 'browser', key }) }, times),
    /** As a frame inside the page would. */
    tellWithoutKey: (action: string) => page.tell('message', { data: JSON.stringify({ action }) }),
    goTo: (url: string) => page.tell('route', { url }),
  };
}
