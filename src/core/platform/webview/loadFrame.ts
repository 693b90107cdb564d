import type { PlatformWebViewProps } from './types';

type Frame = HTMLIFrameElement & { webView?: object };
type Options = Pick<
  PlatformWebViewProps,
  'source' | 'userAgent' | 'applicationNameForUserAgent' | 'injectedJavaScriptBeforeContentLoaded'
>;

/** What the view's pages store. It ends with the view, and the app's own storage stays out of their sight. */
export const newStorages = () => ({ localStorage: new Map(), sessionStorage: new Map() });

/** Sends the frame to its source. Returns what forgets the headers, which are for one request. */
export function loadFrame(frame: Frame, storages: object, options: Options) {
  const { source, applicationNameForUserAgent: name } = options;
  const userAgent = options.userAgent ?? (name ? `${navigator.userAgent} ${name}` : navigator.userAgent);
  // The page's first script (`sandbox/phone/page.js`) reads this.
  frame.webView = { storages, userAgent, firstScript: options.injectedJavaScriptBeforeContentLoaded };

  if ('html' in source) {
    const script = '<script src="/phone/page.js"></script>';
    frame.srcdoc = source.html.replace(/^(\s*<!doctype[^>]*>)?/i, (start) => start + script);
    return () => {};
  }

  const { origin, pathname } = new URL(source.uri, location.href);
  const setHeaders = (value: string, seconds: number) => {
    if (origin !== location.origin) return;
    document.cookie = `web-view-headers=${value}; path=${pathname}; max-age=${seconds}; samesite=strict`;
  };
  setHeaders(encodeURIComponent(JSON.stringify({ 'user-agent': userAgent, ...source.headers })), 60);
  frame.src = source.uri;
  return () => setHeaders('', 0);
}
