import { openOtherApp } from '@/core/navigation';
import { openUrl } from '@/core/platform/links';
import { LoadingOverlayBranded } from '@/components/loading';
import { WebView } from '@/components/web-view';

export const TEST = { PAGE: 'trustly-webview' };

/** Events of the checkout page. The app ignores success and failure here, since the deep links report them. */
const NativeEventTypes = {
  SUCCESS: 'onTrustlyCheckoutSuccess',
  ERROR: 'onTrustlyCheckoutError',
  REDIRECT: 'onTrustlyCheckoutRedirect',
  ABORT: 'onTrustlyCheckoutAbort',
} as const;

/** Forwards the page's own `message` events to the app. */
const BRIDGE = `
window.addEventListener('message', ({ data }) => {
  window.ReactNativeWebView?.postMessage(typeof data === 'string' ? data : JSON.stringify(data));
});
true;
`;

/** Reads a message of the page. Anything but a checkout event gives an empty object. */
function readCheckoutEvent(text: string): { type?: string; url?: string } {
  try {
    const message = JSON.parse(text);
    return message?.eventType === 'checkout-event' ? message : {};
  } catch {
    return {};
  }
}

/** The payment provider expects this name in the web view's user agent. */
const APPLICATION_NAME = 'TrustlyReactNative/1';

const sayClosed = () => console.warn('[CHECKOUT]: an address could not be opened');

/**
 * Whether the view loads an address. The bank's app and links back to this app open outside. The view itself opens only
 * the schemes that `app.config.ts` lists, and banks have others.
 */
function loadsHere(url: string) {
  const isPage = /^(https?|about|blob|data):/i.test(url);
  if (!isPage) openUrl(url).catch(sayClosed);
  return isPage;
}

type Props = { address: string; onAbort: () => void };

/** The payment provider's checkout page. It returns to the app by a deep link. */
export function Checkout({ address, onAbort }: Props) {
  const hear = (text: string) => {
    const { type, url = '' } = readCheckoutEvent(text);
    if (type === NativeEventTypes.ABORT) onAbort();
    if (type === NativeEventTypes.REDIRECT) void openOtherApp(url).then((isOpen) => isOpen || sayClosed());
  };
  return (
    <WebView
      testID={TEST.PAGE}
      source={{ uri: address }}
      includeAuthToken={false}
      isPayment
      applicationNameForUserAgent={APPLICATION_NAME}
      injectedJavaScript={BRIDGE}
      injectedJavaScriptForMainFrameOnly={false}
      renderLoading={() => <LoadingOverlayBranded />}
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url }) => loadsHere(url)}
      onMessage={({ nativeEvent }) => hear(nativeEvent.data)}
    />
  );
}
