import type { PlatformWebViewProps } from './types';

type Frame = HTMLIFrameElement & { webView?: object };
type Options = Pick<
  PlatformWebViewProps,
  'source' | 'userAgent' | 'applicationNameForUserAgent' | 'injectedJavaScriptBeforeContentLoaded'
>;

/** The storage of the view's pages. It is lost with the view, and separate from the app's own. */
export const newStorages = () => ({ localStorage: new Map(), sessionStorage: new Map() });

/** Loads the source into the frame. Returns the function that removes the headers after the first request. */
export function loadFrame(frame: Frame, storages: object, options: Options) {
  const { source, applicationNameForUserAgent: name } = options;
  const userAgent = options.userAgent ?? (name ? `${navigator.userAgent} ${name}` : navigator.userAgent);
  // The page's first script (`sandbox/phone/page.js`) reads this.
  frame.webView = { storages, userAgent, firstScript: options.injectedJavaScriptBeforeContentLoaded };

  if ('html' in source) {
    const script = '<script src="/servers/phone/page.js"></script>';
    frame.srcdoc = source.html.replace(/^(\s*<!doctype[^>]*>)?/i, (start) => start + script);
    return () => {};
  }

  const { origin, pathname } = new URL(source.uri, location.href);
  const setHeaders = (value: string, seconds: number) => {
    if (origin !== location.origin) return;
    document.cookie = `web-view-headers=${value}; path=${pathname}; max-age=${seconds}; samesite=strict`;
    // Chromium goes on before it has written a cookie, and the frame's request can be quicker. A read waits for it.
    void document.cookie;
  };
  setHeaders(encodeURIComponent(JSON.stringify({ 'user-agent': userAgent, ...source.headers })), 60);
  frame.src = source.uri;
  return () => setHeaders('', 0);
}
