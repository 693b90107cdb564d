import type { ReactElement, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type WebViewSource =
  /** The headers are sent only with the first request. */
  { uri: string; headers?: Record<string, string> } | { html: string; baseUrl?: string };

export type PageState = {
  url: string;
  title: string;
  loading: boolean;
  canGoBack: boolean;
  canGoForward: boolean;
};

type PageEvent<Details = object> = { nativeEvent: PageState & Details };

export type LoadFailure = { domain?: string; code: number; description: string };

export type PlatformWebViewProps = {
  ref?: Ref<PlatformWebViewHandle>;
  /** The page loads when the view is mounted, and again only when its address or markup changes. */
  source: WebViewSource;
  testID?: string;
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;

  userAgent?: string;
  /** Appended to the view's own user agent. */
  applicationNameForUserAgent?: string;
  incognito?: boolean;
  domStorageEnabled?: boolean;
  webviewDebuggingEnabled?: boolean;
  /** Addresses that the view loads itself, such as "https://*". The phone opens all others. */
  originWhitelist?: string[];
  /** If false, links that would open a new window open in this view. */
  setSupportMultipleWindows?: boolean;

  /** Runs in each page after it has loaded. */
  injectedJavaScript?: string;
  /** Runs in each page before its own scripts. */
  injectedJavaScriptBeforeContentLoaded?: string;
  injectedJavaScriptForMainFrameOnly?: boolean;
  /** Receives the texts that the page posts with `window.ReactNativeWebView.postMessage`. */
  onMessage?: (event: PageEvent<{ data: string }>) => void;

  startInLoadingState?: boolean;
  renderLoading?: () => ReactElement;
  renderError?: (domain: string | undefined, code: number, description: string) => ReactElement;

  onShouldStartLoadWithRequest?: (request: PageState) => boolean;
  onNavigationStateChange?: (state: PageState) => void;
  onLoadStart?: (event: PageEvent) => void;
  /** From 0 to 1. It is 0.1 before the server has responded. */
  onLoadProgress?: (event: PageEvent<{ progress: number }>) => void;
  onLoad?: (event: PageEvent) => void;
  /** Called after each load, also after a failed one. */
  onLoadEnd?: (event: PageEvent | PageEvent<LoadFailure>) => void;
  onError?: (event: PageEvent<LoadFailure>) => void;
  onHttpError?: (event: PageEvent<{ statusCode: number; description: string }>) => void;
};

export type PlatformWebViewHandle = {
  reload(): void;
  stopLoading(): void;
  goBack(): void;
  goForward(): void;
  injectJavaScript(script: string): void;
};
