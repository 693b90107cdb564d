import { randomBytes, randomUUID } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { createContext, runInContext } from 'node:vm';
import type { Sandbox } from '../../sandbox/core/sandbox';
import { createRounds } from './rounds';

/** A view as the renderer hands it to the phone. */
type View = { tag: number; viewName: string; props: Record<string, unknown>; children: View[] };

type Native = {
  roots: Map<number, View[]>;
  emit: (view: View, event: string, payload: object) => void;
  /** Calls a JavaScript module that the bundle has registered for native code. */
  call: (module: string, method: string, ...values: unknown[]) => void;
  /** Sends an event of an Expo module to the bundle. */
  tellExpo: (module: string, event: string, detail: object) => void;
  /** The key-value stores, each with the key that encrypts it. */
  disk: Map<string, { key?: string; entries: Map<string, string> }>;
  keychain: Map<string, string>;
  /** The options with which the app has started the native crash reporter. */
  crashOptions?: Record<string, unknown>;
};

export type Os = 'android' | 'ios';

const ROOT = 1;
const SECOND_ROOT = 11;
const WINDOW = { x: 0, y: 0, width: 390, height: 844 };
/** A sheet's own window, as Android and as iOS call it. */
const WINDOWS = ['RCTModalHostView', 'ModalHostView'];
export const NATIVE_SIDE = ['engine', 'storage', 'modules', 'expo', 'renderer'];
/** Removes what Node has and the phones' engine lacks. */
const LACKING = `
  delete Array.prototype.toSorted; delete Array.fromAsync; delete Object.groupBy; delete Map.groupBy;
  for (const name of ['FinalizationRegistry', 'Iterator', 'SharedArrayBuffer', 'WebAssembly', 'escape', 'unescape', 'console'])
    delete globalThis[name];`;
/** Kinds of records that aren't problems. */
const QUIET = ['module', 'call', 'command', 'trace', 'info', 'warn', 'splash', 'openURL'];

/** Also used by the scripts that measure the phones' start. */
export const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/**
 * The cost of a text on the display: the modules that the app has loaded until then, its drawings, and the answers that
 * it has waited for, one after the other.
 */
export type Needs = { modules: number; drawings: number; answers: number };

/** Stored data, which survives a restart of the app. */
export type Storage = Pick<Native, 'disk' | 'keychain'>;

type Start = Partial<Storage> & {
  /** The link that starts the app. */
  launchLink?: string;
};

/** Runs a phone's production bundle with React Native's real renderer. The native modules are simulated. */
export function startPhone(bundle: string, os: Os, sandbox: Sandbox, start: Start = {}) {
  const problems: string[] = [];
  const phone = { ...start } as Native;
  const rounds = createRounds();
  let modules = 0;
  let drawings = 0;
  const count = (): Needs => ({ modules, drawings, answers: rounds.count() });
  const firstSeen = new Map<string, Needs>();
  const laidOut = new Set<number>();

  const views = () => {
    const list: View[] = [];
    const walk = (view: View) => {
      list.push(view);
      view.children.forEach(walk);
    };
    for (const root of phone.roots?.values() ?? []) root.forEach(walk);
    return list;
  };

  const texts = () =>
    views().flatMap(({ viewName, props }) => (viewName === 'RCTRawText' ? [`${props.text}`] : []));

  /** Reports the size of new views, as a phone does after measuring them. */
  const layOut = () => {
    for (const view of views()) {
      if (laidOut.has(view.tag)) continue;
      laidOut.add(view.tag);
      const { onLayout, flex } = view.props;
      const height = view.viewName === 'RCTScrollView' || flex === 1 ? 700 : 72;
      if (onLayout) phone.emit(view, 'topLayout', { layout: { ...WINDOW, height } });
      if (view.viewName === 'RNCSafeAreaProvider') {
        const insets = { top: 24, right: 0, bottom: 24, left: 0 };
        phone.emit(view, 'topInsetsChange', { insets, frame: WINDOW });
      }
    }
  };

  type Request = { method: string; headers: [string, string][] };
  const answer = async (url: string, { method, headers }: Request, body?: Uint8Array) => {
    const request = new Request(url, { method, headers, body: body && Buffer.from(body) });
    const response = (await sandbox.handle(request)) ?? new Response('Not found', { status: 404 });
    const bytes = Buffer.from(await response.arrayBuffer());
    return {
      status: response.status,
      url,
      headers: [...response.headers],
      bytes: [...bytes],
      text: `${bytes}`,
    };
  };

  const host = {
    os,
    scriptUrl: 'file:///bundle.hbc',
    now: () => performance.now(),
    log: console.log,
    uuid: randomUUID,
    utf8: (text: string) => [...Buffer.from(text)],
    atob,
    btoa,
    randomBase64: (length: number) => randomBytes(length).toString('base64'),
    record(kind: string, text: string) {
      // Harmless: the renderer reads feature flags that a normal build doesn't set.
      if (text.includes('Could not access feature flag')) return;
      // The analytics tracker reports its own requests that take more than five seconds, as on a busy machine.
      if (text.includes('Request timed out')) return;
      if (!QUIET.includes(kind)) problems.push(`${kind}: ${text.slice(0, 1500)}`);
    },
    committed() {
      drawings += 1;
      for (const text of texts()) if (!firstSeen.has(text)) firstSeen.set(text, count());
      setTimeout(layOut, 1);
    },
    setTimeout: rounds.setTimeout,
    clearTimeout: rounds.clearTimeout,
    setInterval: (run: () => void, ms: number) => Number(setInterval(run, ms)),
    clearInterval: (id: number) => clearInterval(id),
    requestAnimationFrame: (run: (now: number) => void) =>
      Number(setTimeout(() => run(performance.now()), 16)),
    cancelAnimationFrame: (id: number) => clearTimeout(id),
    requestIdleCallback: (run: (deadline: object) => void) =>
      Number(setTimeout(() => run({ didTimeout: false, timeRemaining: () => 10 }), 1)),
    cancelIdleCallback: (id: number) => clearTimeout(id),
    queueMicrotask: (run: () => void) => queueMicrotask(run),
    async fetch(
      url: string,
      init: Request,
      body: Uint8Array,
      done: (answer: unknown, error?: string) => void,
    ) {
      try {
        done(await rounds.answer(answer(url, init, body)));
      } catch (error) {
        done(null, String(error));
      }
    },
  };

  const world = createContext({});
  const global = runInContext('globalThis', world);
  runInContext(LACKING, world);
  for (const name of NATIVE_SIDE) {
    const file = join(__dirname, 'native', `${name}.js`);
    const source = `(() => { const module = {}; ${readFileSync(file, 'utf8')}; return module.exports; })()`;
    runInContext(source, world, { filename: file })(global, host, phone);
  }
  // `__d` defines a module of the bundle, which happens when the module is first required.
  let define: (...module: unknown[]) => void;
  Object.defineProperty(global, '__d', {
    get: () => define,
    set(given: typeof define) {
      define = (...module) => {
        modules += 1;
        given(...module);
      };
    },
  });
  runInContext(readFileSync(bundle, 'utf8'), world, { filename: bundle });
  const openRoot = (name: string, rootTag: number) =>
    phone.call('AppRegistry', 'runApplication', name, { rootTag, initialProps: {}, fabric: true });
  openRoot('vantorel', ROOT);
  const changeAppState = (state: 'active' | 'background') =>
    phone.call('RCTDeviceEventEmitter', 'emit', 'appStateDidChange', { app_state: state });

  const contains = (view: View, text: string): boolean =>
    view.props.text === text || view.children.some((child) => contains(child, text));
  const find = (target: string) =>
    views().findLast(({ props }) => props.testID === target) ??
    views().findLast((view) => view.viewName !== 'RCTRawText' && contains(view, target));

  return {
    problems,
    storage: { disk: phone.disk, keychain: phone.keychain },
    needsOf: (text: string) => firstSeen.get(text),
    crashOptions: () => phone.crashOptions,
    /** The encryption keys of the stores that contain a text. */
    keysOf: (text: string) =>
      [...phone.disk.values()]
        .filter(({ entries }) => [...entries.values()].some((entry) => entry.includes(text)))
        .map(({ key }) => key),
    views,
    texts,
    emit: (view: View, event: string, payload: object) => phone.emit(view, event, payload),
    /** Both roots share a host, so the app behind hears of each pause and return too. */
    openSecondRoot() {
      changeAppState('background');
      openRoot('googleWalletApp', SECOND_ROOT);
      changeAppState('active');
    },
    closeSecondRoot() {
      changeAppState('background');
      global.RN$stopSurface(SECOND_ROOT);
      changeAppState('active');
    },
    openLink: (url: string) => phone.call('RCTDeviceEventEmitter', 'emit', 'url', { url }),

    /** Taps a push message outside of the app. Android and iOS have the sender's data in different places. */
    tapMessage(link: string) {
      const request =
        os === 'android'
          ? { content: { title: null, data: { link } }, trigger: { type: 'push', channelId: null } }
          : { content: { title: 'QV', data: null }, trigger: { type: 'push', payload: { link } } };
      const response = { notification: { date: 0, request } };
      phone.tellExpo('ExpoNotificationsEmitter', 'onDidReceiveNotificationResponse', response);
    },

    /** Waits until the app has all answers and has drawn them. */
    async settled() {
      do await wait(150);
      while (rounds.isBusy());
    },

    /** Waits for a text on the display. If it doesn't appear, the error lists the visible texts. */
    async see(text: string | RegExp) {
      const isThere = () =>
        texts().some((shown) => (typeof text === 'string' ? shown === text : text.test(shown)));
      for (let waited = 0; waited < 20_000 && !isThere(); waited += 50) await wait(50);
      if (!isThere()) throw new Error(`"${text}" never came. On the display: ${texts().join(' | ')}`);
    },

    async press(target: string) {
      const view = find(target);
      if (!view) throw new Error(`There is no "${target}" to press. On the display: ${texts().join(' | ')}`);
      // Views have no position here, so each gets its own: the app ignores a quick second press at the same position.
      const place = { pageX: view.tag * 50, pageY: 10 };
      const touch = { target: view.tag, identifier: 0, ...place, timestamp: performance.now() };
      const event = { ...touch, changedTouches: [touch], targetTouches: [touch] };
      phone.emit(view, 'topTouchStart', { ...event, touches: [touch] });
      await wait(60);
      phone.emit(view, 'topTouchEnd', { ...event, touches: [] });
    },

    /** Sends the events of a web view that was redirected to a link into the app, which it can't load. */
    failToLoad(view: View, url: string) {
      const page = { url, title: '', loading: false, lockIdentifier: 1 };
      if (os === 'android') {
        const { messagingModuleName } = view.props;
        const request = { nativeEvent: page, messagingModuleName };
        phone.call('RNCWebViewMessagingModule', 'onShouldStartLoadWithRequest', request);
        phone.emit(view, 'topLoadingFinish', page);
      } else {
        phone.emit(view, 'topShouldStartLoadWithRequest', page);
        phone.emit(view, 'topLoadingStart', page);
      }
      phone.emit(view, 'topLoadingError', { ...page, code: os === 'android' ? -10 : -1002, description: '' });
    },

    /** Password fields with a keyboard type for which Android shows the password. */
    shownPasswords: () =>
      views().flatMap(({ props: { secureTextEntry, keyboardType, accessibilityLabel } }) =>
        secureTextEntry && /email|url|visible/.test(`${keyboardType}`) ? [`${accessibilityLabel}`] : [],
      ),

    /** Edges of the phone where two nested views both leave the safe area free, so that the gap is twice as wide. */
    doubleGaps() {
      const found: string[] = [];
      const walk = (view: View, outer: string[]) => {
        let kept = ['RNCSafeAreaProvider', ...WINDOWS].includes(view.viewName) ? [] : outer;
        if (view.viewName === 'RNCSafeAreaView') {
          const edges = view.props.edges as Record<string, string>;
          const own = Object.keys(edges).filter((edge) => edges[edge] !== 'off');
          found.push(...own.filter((edge) => kept.includes(edge)));
          kept = [...kept, ...own];
        }
        for (const child of view.children) walk(child, kept);
      };
      for (const root of phone.roots.values()) for (const view of root) walk(view, []);
      return found;
    },

    /** Scroll views that bounce even without content to scroll, and so block the scroll view around them. */
    heldScrolls() {
      const found: string[] = [];
      const walk = (view: View, isInside: boolean) => {
        const { horizontal, alwaysBounceVertical, testID } = view.props;
        const isVertical = view.viewName === 'RCTScrollView' && !horizontal;
        if (os === 'ios' && isVertical && isInside && alwaysBounceVertical !== false) found.push(`${testID}`);
        const isWindow = WINDOWS.includes(view.viewName);
        for (const child of view.children) walk(child, !isWindow && (isInside || isVertical));
      };
      for (const root of phone.roots.values()) for (const view of root) walk(view, false);
      return found;
    },

    /** The number of sheets without a safe area. Their last button lies under the phone's own buttons. */
    unmeasuredSheets() {
      const isMeasured = (view: View): boolean =>
        /^RNCSafeArea/.test(view.viewName) || view.children.some(isMeasured);
      return views().filter((view) => WINDOWS.includes(view.viewName) && !isMeasured(view)).length;
    },

    /** Texts outside of a text element. They crash the app on a phone, but not in a browser. */
    looseTexts: () =>
      views().flatMap(({ viewName, children }) =>
        /Text|Paragraph/.test(viewName)
          ? []
          : children.flatMap((child) => (child.viewName === 'RCTRawText' ? [`${child.props.text}`] : [])),
      ),
  };
}

export type Phone = ReturnType<typeof startPhone>;
