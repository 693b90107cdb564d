import type { ReactElement, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type WebViewSource =
  /** The headers go with the first request only. */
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
  /** The page loads when the view appears, and again only for another address or other markup. */
  source: WebViewSource;
  testID?: string;
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;

  userAgent?: string;
  /** Stands after the view's own user agent. */
  applicationNameForUserAgent?: string;
  incognito?: boolean;
  domStorageEnabled?: boolean;
  webviewDebuggingEnabled?: boolean;
  /** What the view loads itself, such as "https://*". The phone opens every other address. */
  originWhitelist?: string[];
  /** False opens in this view what a page would open in a window of its own. */
  setSupportMultipleWindows?: boolean;

  /** Runs in each page once it is there … */
  injectedJavaScript?: string;
  /** … or before anything of the page does. */
  injectedJavaScriptBeforeContentLoaded?: string;
  injectedJavaScriptForMainFrameOnly?: boolean;
  /** Texts that the page posts through `window.ReactNativeWebView.postMessage`. */
  onMessage?: (event: PageEvent<{ data: string }>) => void;

  startInLoadingState?: boolean;
  renderLoading?: () => ReactElement;
  renderError?: (domain: string | undefined, code: number, description: string) => ReactElement;

  onShouldStartLoadWithRequest?: (request: PageState) => boolean;
  onNavigationStateChange?: (state: PageState) => void;
  onLoadStart?: (event: PageEvent) => void;
  /** From 0 to 1. A tenth is there before the server has said anything. */
  onLoadProgress?: (event: PageEvent<{ progress: number }>) => void;
  onLoad?: (event: PageEvent) => void;
  /** After a load, a failed one too. */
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
