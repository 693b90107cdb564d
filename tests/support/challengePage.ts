import { screen } from '@testing-library/react';
import { webPage } from './webPage';

/** Plays the 3-D Secure page. Its messages contain the key that the app has written into the page. */
export async function challengePage() {
  const frame = await screen.findByTestId<HTMLIFrameElement>('3DS2-page');
  const [, key] = /key: '([^']+)'/.exec(frame.srcdoc) ?? [];
  const page = webPage(frame);
  return {
    frame,
    tell: (action: string, times = 1) =>
      page.tell('message', { data: JSON.stringify({ action, data: 'browser', key }) }, times),
    /** A message from a frame inside the page, which doesn't know the key. */
    tellWithoutKey: (action: string) => page.tell('message', { data: JSON.stringify({ action }) }),
    goTo: (url: string) => page.tell('route', { url }),
  };
}
