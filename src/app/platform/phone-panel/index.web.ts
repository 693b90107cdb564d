import { phone } from './phone';

const AFTER_FIRST_SCREEN = 1500;

/** Puts the played phone into the hands of whoever sits at the browser: people by a panel, tests by `__phone`. */
export function offerPhonePanel() {
  const { fetch } = window;
  window.fetch = (...request) =>
    phone.state.isOffline ? Promise.reject(new TypeError('Failed to fetch')) : fetch(...request);
  Object.assign(window, { __phone: phone });
  setTimeout(async () => {
    const { showPanel } = await import('./Panel');
    showPanel();
  }, AFTER_FIRST_SCREEN);
}
