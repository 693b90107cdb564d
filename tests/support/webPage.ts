import { act } from '@testing-library/react';

type Told = { url?: string; title?: string; status?: number; data?: string };

/**
 * Plays the page in a web view, since a test's frames load nothing. `tell('leave', { url })` is a redirect to the app,
 * `tell('message', { data })` a text that the page posts. `sandbox/phone/page.js` has the other events.
 */
export const webPage = (frame: HTMLElement) => ({
  tell: (event: string, told: Told = {}, times = 1) =>
    act(async () => {
      const source = (frame as HTMLIFrameElement).contentWindow;
      for (let time = 0; time < times; time += 1) {
        window.dispatchEvent(new MessageEvent('message', { source, data: { webView: event, ...told } }));
      }
    }),
});
