import { useEffect, useState } from 'react';
import { Platform } from 'react-native';
import { WebView } from 'react-native-webview';
import { clearWebStorage } from '../web-storage';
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

/** Makes Android's load events like those of iPhones. */
const androidEvents = ({ onLoadStart, onError }: Events): Events => ({
  // Android also sends this event when a page only changes its address. Such a "load" never ends.
  onLoadStart: (event) => void (event.nativeEvent.loading && onLoadStart?.(event)),
  // For an address that can't be loaded, such as a link into the app, Android sends no start event.
  onError(event) {
    onLoadStart?.(event);
    onError?.(event);
  },
});

let openPages = 0;

/** Deletes what pages have stored, such as the session's tokens, when the last one closes. */
function useForgottenStorage() {
  useEffect(() => {
    openPages += 1;
    return () => {
      openPages -= 1;
      if (openPages === 0)
        clearWebStorage().catch((error) => console.warn('The web storage could not be deleted', error));
    };
  }, []);
}

export function PlatformWebView({ ref, source, userAgent, ...others }: PlatformWebViewProps) {
  useForgottenStorage();
  // A changed user agent would load the page again.
  const [firstUserAgent] = useState(userAgent);
  const { originWhitelist = ['http://*', 'https://*'], onError } = others;
  /**
   * Phones end a page's process to save memory, mostly while the customer is in another app, and leave an empty view.
   */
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
      // Otherwise an iPhone keeps the page's cookies for the next customer. On Android the log-out deletes them.
      incognito={others.incognito || Platform.OS === 'ios'}
      // No page needs the camera or microphone. On Android `config/webCamera.ts` sees to it.
      mediaCapturePermissionGrantType="deny"
      // iPhones check frames too. A `srcdoc` frame is a part of its page.
      originWhitelist={[...originWhitelist, 'about:srcdoc']}
      onContentProcessDidTerminate={lose}
      onRenderProcessGone={lose}
    />
  );
}
