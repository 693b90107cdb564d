import { loadsInPage, openOtherApp } from '@/core/navigation';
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

type Props = { address: string; onAbort: () => void };

/** The payment provider's checkout page. It returns to the app by a deep link. */
export function Checkout({ address, onAbort }: Props) {
  const hear = (text: string) => {
    const { type, url = '' } = readCheckoutEvent(text);
    if (type === NativeEventTypes.ABORT) onAbort();
    if (type === NativeEventTypes.REDIRECT) void openOtherApp(url);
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
      onShouldStartLoadWithRequest={({ url }) => loadsInPage(url)}
      onMessage={({ nativeEvent }) => hear(nativeEvent.data)}
    />
  );
}
