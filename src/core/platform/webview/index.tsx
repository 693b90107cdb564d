import { useState } from 'react';
import { Platform } from 'react-native';
import { WebView } from 'react-native-webview';
import type { PageState, PlatformWebViewProps } from './types';
import { useSource } from './useSource';

export type {
  LoadFailure,
  PageState,
  PlatformWebViewHandle,
  PlatformWebViewProps,
  WebViewSource,
} from './types';

type Events = Pick<PlatformWebViewProps, 'onLoadStart' | 'onError'>;

/** Makes Android tell of a load as an iPhone does. */
const androidEvents = ({ onLoadStart, onError }: Events): Events => ({
  // It also tells of pages that only change their address, and that never end to load.
  onLoadStart: (event) => void (event.nativeEvent.loading && onLoadStart?.(event)),
  // What can't be loaded, such as a link into the app, hasn't begun for it.
  onError(event) {
    onLoadStart?.(event);
    onError?.(event);
  },
});

export function PlatformWebView({ ref, source, userAgent, ...others }: PlatformWebViewProps) {
  // Another user agent would load the page again.
  const [firstUserAgent] = useState(userAgent);
  const { originWhitelist = ['http://*', 'https://*'], onError } = others;
  /** Phones end pages to save memory, above all while the customer is in another app, and leave an empty view. */
  const lose = ({ nativeEvent }: { nativeEvent: object }) =>
    onError?.({
      nativeEvent: { ...(nativeEvent as PageState), code: 0, description: 'The phone has ended the page' },
    });
  return (
    <WebView
      ref={ref as never}
      source={useSource(source)}
      userAgent={firstUserAgent}
      {...others}
      {...(Platform.OS === 'android' && androidEvents(others))}
      // An iPhone asks about frames, too. Those without an address of their own are a part of their page.
      originWhitelist={[...originWhitelist, 'about:srcdoc']}
      onContentProcessDidTerminate={lose}
      onRenderProcessGone={lose}
    />
  );
}
