/*
 * Wraps the native web view, passing the source through a hook and the remaining props straight
 * on.
 */
import { useState } from 'react';
import { WebView } from 'react-native-webview';
import type { PlatformWebViewProps } from './types';
import { useSource } from './useSource';

export type {
  LoadFailure,
  PageState,
  PlatformWebViewHandle,
  PlatformWebViewProps,
  WebViewSource,
} from './types';

export function PlatformWebView({ ref, source, userAgent, ...others }: PlatformWebViewProps) {
  // Another user agent would load the page again.
  const [firstUserAgent] = useState(userAgent);
  // A user agent that is undefined at the first render stays so until the component is mounted
  // anew.
  return <WebView ref={ref as never} source={useSource(source)} userAgent={firstUserAgent} {...others} />;
}
