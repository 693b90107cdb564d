/** What the checkout page tells. Success and failure come as links, which count. */
export const NativeEventTypes = {
  SUCCESS: 'onTrustlyCheckoutSuccess',
  ERROR: 'onTrustlyCheckoutError',
  REDIRECT: 'onTrustlyCheckoutRedirect',
  ABORT: 'onTrustlyCheckoutAbort',
} as const;

/** Hands the app what the page's own parts tell each other. */
export const BRIDGE = `
window.addEventListener('message', ({ data }) => {
  window.ReactNativeWebView?.postMessage(typeof data === 'string' ? data : JSON.stringify(data));
});
true;
`;

/** Whatever else is said in the page means nothing here. */
export function readCheckoutEvent(text: string): { type?: string; url?: string } {
  try {
    const message = JSON.parse(text);
    return message?.eventType === 'checkout-event' ? message : {};
  } catch {
    return {};
  }
}
