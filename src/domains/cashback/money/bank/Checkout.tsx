import { openUrl } from '@/core/platform/links';
import { LoadingOverlayBranded } from '@/components/loading';
import { WebView } from '@/components/web-view';
import { BRIDGE, NativeEventTypes, readCheckoutEvent } from './checkoutEvents';

export const TEST = { PAGE: 'trustly-webview' };

/** The payment provider expects this name in the web view's user agent. */
const APPLICATION_NAME = 'TrustlyReactNative/1';

type Props = { address: string; onAbort: () => void };

/** The payment provider's checkout page. It returns to the app by a deep link. */
export function Checkout({ address, onAbort }: Props) {
  const hear = (text: string) => {
    const { type, url = '' } = readCheckoutEvent(text);
    if (type === NativeEventTypes.ABORT) onAbort();
    // Opens the bank's app or page. Other schemes could trigger actions in other apps.
    if (type === NativeEventTypes.REDIRECT && /^https?:\/\//i.test(url)) {
      openUrl(url).catch(() => console.warn('[CHECKOUT]: the bank could not be opened'));
    }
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
      onMessage={({ nativeEvent }) => hear(nativeEvent.data)}
    />
  );
}
