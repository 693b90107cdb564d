import { openUrl } from '@/core/platform/links';
import { ErrorScreen } from '@/components/error-screen/ErrorScreen';
import { LoadingOverlayBranded } from '@/components/loading';
import { WebView } from '@/components/web-view';
import { BRIDGE, NativeEventTypes, readCheckoutEvent } from './checkoutEvents';
import { useCheckout, type CheckoutOrder } from './useCheckout';

export const TEST = { PAGE: 'trustly-webview', LOADING: 'loading-container', ERROR: 'error-container' };

/** What the provider wants in the name of an app's web view. */
const APPLICATION_NAME = 'TrustlyReactNative/1';

type Props = CheckoutOrder & { onOpen: () => void; onAbort: () => void };

/** The provider's page, on which the customer pays. It ends at one of the links into the app. */
export function Checkout({ onOpen, onAbort, ...order }: Props) {
  const { address, hasFailed, retry } = useCheckout(order, onOpen);
  if (hasFailed) {
    return (
      <ErrorScreen
        testID={TEST.ERROR}
        description="Sorry, we’re having some technical issues. Please try again."
        onRetry={retry}
      />
    );
  }
  if (!address) return <LoadingOverlayBranded testID={TEST.LOADING} />;

  const hear = (text: string) => {
    const { type, url = '' } = readCheckoutEvent(text);
    if (type === NativeEventTypes.ABORT) onAbort();
    // A bank's app or page. The phone opens more than that, such as other apps' actions.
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
