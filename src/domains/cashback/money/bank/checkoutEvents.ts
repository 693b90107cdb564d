/** Events of the checkout page. The app ignores success and failure here, since the deep links report them. */
export const NativeEventTypes = {
  SUCCESS: 'onTrustlyCheckoutSuccess',
  ERROR: 'onTrustlyCheckoutError',
  REDIRECT: 'onTrustlyCheckoutRedirect',
  ABORT: 'onTrustlyCheckoutAbort',
} as const;

/** Forwards the page's own `message` events to the app. */
export const BRIDGE = `
window.addEventListener('message', ({ data }) => {
  window.ReactNativeWebView?.postMessage(typeof data === 'string' ? data : JSON.stringify(data));
});
true;
`;

/** Reads a message of the page. Anything but a checkout event gives an empty object. */
export function readCheckoutEvent(text: string): { type?: string; url?: string } {
  try {
    const message = JSON.parse(text);
    return message?.eventType === 'checkout-event' ? message : {};
  } catch {
    return {};
  }
}
