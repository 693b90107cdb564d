// The first script of every page in the app's iframes. It gives the page the API of a phone's web view, and reports
// the page's events to the app (`src/core/platform/webview`).
(() => {
  const { status, address } = document.currentScript.dataset;
  const { frameElement, navigation, parent } = window;
  // Frames within a page talk to that page, not to the app.
  if (parent === window || parent !== window.top) return;

  const tell = (event, details) =>
    parent.postMessage(
      {
        webView: event,
        url: location.href === 'about:srcdoc' ? 'about:blank' : location.href,
        title: document.title,
        canGoBack: navigation?.canGoBack ?? false,
        canGoForward: navigation?.canGoForward ?? false,
        ...details,
      },
      '*',
    );

  const run = (code) => {
    const script = document.createElement('script');
    script.textContent = code;
    document.documentElement.append(script);
    script.remove();
  };

  const commands = {
    run: ({ code }) => run(code),
    stop: () => window.stop(),
    back: () => navigation?.back(),
    forward: () => navigation?.forward(),
    hello: () => tell('here'),
  };
  window.addEventListener('message', ({ source, data }) => {
    if (source === parent) commands[data?.webViewCommand]?.(data);
  });

  // The server has redirected to an address that a browser can't load.
  if (address) {
    tell('leave', { url: address });
    return;
  }

  window.ReactNativeWebView = { postMessage: (data) => tell('message', { data: String(data) }) };

  // A web view has its own storage and user agent. Third-party pages can't get them: their `frameElement` is null.
  const { storages, userAgent, firstScript } = frameElement?.webView ?? {};
  for (const [name, entries] of Object.entries(storages ?? {})) {
    const value = {
      getItem: (key) => entries.get(String(key)) ?? null,
      setItem: (key, text) => void entries.set(String(key), String(text)),
      removeItem: (key) => void entries.delete(String(key)),
      clear: () => entries.clear(),
      key: (place) => [...entries.keys()][place] ?? null,
      get length() {
        return entries.size;
      },
    };
    Object.defineProperty(window, name, { value, configurable: true });
  }
  if (userAgent) Object.defineProperty(navigator, 'userAgent', { value: userAgent, configurable: true });

  navigation?.addEventListener('navigate', (event) => {
    const { url, sameDocument } = event.destination;
    if (sameDocument) tell('route', { url });
    else if (/^(https?|about|blob|data):/.test(url)) tell('request', { url });
    else {
      event.preventDefault();
      tell('leave', { url });
    }
  });
  document.addEventListener('DOMContentLoaded', () => tell('ready'));
  window.addEventListener('load', () => tell('end'));

  tell('start', { status: Number(status ?? 200) });
  if (firstScript) run(firstScript);
})();
