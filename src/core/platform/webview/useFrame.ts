import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { canOpenUrl, openUrl } from '../links';
import { phone } from '../phone-panel/phone';
import { loadFrame } from './loadFrame';
import type { LoadFailure, PageState, PlatformWebViewHandle, PlatformWebViewProps } from './types';

/** A message from a page's first script (`sandbox/phone/page.js`). */
type Told = Omit<PageState, 'loading'> & { webView: string; status: number; data: string };

type Command = { webViewCommand: 'run' | 'stop' | 'back' | 'forward' | 'hello'; code?: string };

/** Errors as the phones' web views report them. */
const failures = {
  scheme: { android: -10, ios: -1002, description: 'The address has a scheme that the view does not know' },
  offline: { android: -2, ios: -1009, description: 'There is no connection to the internet' },
  connection: { android: -6, ios: -1004, description: 'The server did not answer' },
};

/** Makes links that would open a new window load in the same one. */
const SAME_WINDOW =
  "document.addEventListener('click', ({ target }) => target.closest('a[target]')?.removeAttribute('target'), true);";

/** The progress before the first response. Android's 0.1 is a 32-bit number, a little above 0.1. */
const FIRST_PROGRESS = Math.fround(0.1);

/** Milliseconds. A loaded page answers faster than this. */
const SILENCE = 500;

const isAllowed = (url: string, origins: string[]) =>
  ['about:blank', ...origins].some((pattern) => {
    const [start = '', ...rest] = pattern.split('*');
    return url.startsWith(start) && rest.every((part) => url.includes(part));
  });

/** Follows the pages in a frame, and sends the events that a phone's web view would send. */
export function useFrame(props: PlatformWebViewProps, storages: object, reload: () => void) {
  const { source, originWhitelist = ['http://*', 'https://*'] } = props;
  const frame = useRef<HTMLIFrameElement>(null);
  const [failure, setFailure] = useState<LoadFailure>();
  const [isLoading, setLoading] = useState(true);
  const page = useRef<PageState>({
    url: '',
    title: '',
    loading: false,
    canGoBack: false,
    canGoForward: false,
  });
  const silence = useRef<ReturnType<typeof setTimeout>>(undefined);

  const send = (command: Command, origin = '*') => frame.current?.contentWindow?.postMessage(command, origin);

  /** Runs a script in the page. It may contain the session, so only pages of the source's own origin get it. */
  const run = (code: string) =>
    send({ webViewCommand: 'run', code }, 'uri' in source ? new URL(source.uri, location.href).origin : '*');

  const update = (changes: Partial<PageState>) => {
    page.current = { ...page.current, ...changes };
    setLoading(page.current.loading);
    return page.current;
  };

  const begin = (url: string) => {
    if (page.current.loading && page.current.url === url) return;
    setFailure(undefined);
    const state = update({ url, loading: true });
    props.onLoadStart?.({ nativeEvent: state });
    props.onLoadProgress?.({ nativeEvent: { ...state, progress: FIRST_PROGRESS } });
    props.onNavigationStateChange?.(state);
  };

  const tellOfEnd = (state: PageState) => {
    props.onLoad?.({ nativeEvent: state });
    props.onLoadEnd?.({ nativeEvent: state });
    props.onNavigationStateChange?.(state);
  };

  /** Android sends the end of a load even for a failed one, and then the error. */
  const fail = (reason: keyof typeof failures) => {
    const { description, ...codes } = failures[reason];
    const details = { domain: '', code: codes[phone.state.os], description };
    setFailure(details);
    const state = update({ loading: false });
    const nativeEvent = { ...state, ...details };
    if (phone.state.os === 'android') tellOfEnd(state);
    props.onError?.({ nativeEvent });
    props.onLoadEnd?.({ nativeEvent });
  };

  /** Whether the view may load an address. The phone opens all others. */
  const admits = (url: string) => {
    if (isAllowed(url, originWhitelist)) {
      return props.onShouldStartLoadWithRequest?.({ ...page.current, url, loading: true }) ?? true;
    }
    canOpenUrl(url)
      .then((canOpen) => (canOpen ? openUrl(url) : console.warn(`Can't open url: ${url}`)))
      .catch((error: unknown) => console.warn('Error opening URL: ', error));
    return false;
  };

  const listeners: Record<string, (told: Told) => void> = {
    request({ url }) {
      const isAdmitted = admits(url);
      if (isAdmitted) begin(url);
      if (!isAdmitted || phone.state.isOffline) send({ webViewCommand: 'stop' });
      if (isAdmitted && phone.state.isOffline) fail('offline');
    },
    leave({ url }) {
      if (!admits(url)) {
        update({ loading: false });
        return;
      }
      begin(url);
      fail('scheme');
    },
    start({ url, status }) {
      begin(url);
      props.onLoadProgress?.({ nativeEvent: { ...page.current, progress: 0.5 } });
      if (status < 400) return;
      props.onHttpError?.({ nativeEvent: { ...page.current, statusCode: status, description: '' } });
    },
    ready() {
      if (props.setSupportMultipleWindows === false) run(SAME_WINDOW);
      if (props.injectedJavaScript) run(props.injectedJavaScript);
    },
    end({ url, title, canGoBack, canGoForward }) {
      const state = update({ url, title, canGoBack, canGoForward, loading: false });
      props.onLoadProgress?.({ nativeEvent: { ...state, progress: 1 } });
      tellOfEnd(state);
    },
    route: ({ url }) => props.onNavigationStateChange?.(update({ url })),
    message: ({ data }) => props.onMessage?.({ nativeEvent: { ...page.current, data } }),
  };

  const onMessage = useEffectEvent(({ source: sender, data }: MessageEvent) => {
    // Ignores messages from other windows and frames.
    if (!sender || sender !== frame.current?.contentWindow || typeof data?.webView !== 'string') return;
    clearTimeout(silence.current);
    listeners[data.webView]?.(data as Told);
  });

  const load = useEffectEvent((element: HTMLIFrameElement) => {
    begin('uri' in source ? new URL(source.uri, location.href).href : 'about:blank');
    if (!phone.state.isOffline || 'html' in source) return loadFrame(element, storages, props);
    fail('offline');
    return () => {};
  });

  /**
   * The browser sends no error when a page can't be loaded: it shows an error page of its own, which doesn't answer
   * and can't be read. Other content, such as a PDF, doesn't answer either, but can be read.
   */
  const checkPage = useEffectEvent(() => {
    send({ webViewCommand: 'hello' });
    clearTimeout(silence.current);
    silence.current = setTimeout(() => {
      if (frame.current?.contentDocument)
        listeners.end!({ ...page.current, webView: 'end', status: 200, data: '' });
      else fail('connection');
    }, SILENCE);
  });

  useEffect(() => {
    const element = frame.current!;
    window.addEventListener('message', onMessage);
    const forgetHeaders = load(element);
    element.addEventListener('load', forgetHeaders);
    element.addEventListener('load', checkPage);
    return () => {
      window.removeEventListener('message', onMessage);
      clearTimeout(silence.current);
      forgetHeaders();
    };
  }, []);

  const handle: PlatformWebViewHandle = {
    reload,
    stopLoading: () => void send({ webViewCommand: 'stop' }),
    goBack: () => void send({ webViewCommand: 'back' }),
    goForward: () => void send({ webViewCommand: 'forward' }),
    injectJavaScript: (script) => void run(script),
  };
  return { frame, failure, isLoading, handle };
}
