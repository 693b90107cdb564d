// React Native reads globals such as `__turboModuleProxy`.
// oxlint-disable no-underscore-dangle

/** The native modules of React Native and of the packages that the project links. */
module.exports = (global, host, phone) => {
  const { record } = host;
  const isIos = host.os === 'ios';
  const constants = {
    PlatformConstants: isIos
      ? {
          osVersion: '26.0',
          systemName: 'iOS',
          interfaceIdiom: 'phone',
          isTesting: false,
          forceTouchAvailable: false,
          isDisableAnimations: false,
          reactNativeVersion: { major: 0, minor: 88, patch: 2 },
        }
      : {
          Version: 36,
          Release: '16',
          Serial: '',
          Fingerprint: '',
          Model: 'Phone',
          Brand: 'x',
          Manufacturer: 'x',
          ServerHost: '',
          uiMode: 'normal',
          isTesting: false,
          reactNativeVersion: { major: 0, minor: 88, patch: 2 },
        },
    DeviceInfo: {
      Dimensions: {
        window: { width: 390, height: 844, scale: 3, fontScale: 1 },
        screen: { width: 390, height: 844, scale: 3, fontScale: 1 },
        windowPhysicalPixels: { width: 1170, height: 2532, scale: 3, fontScale: 1, densityDpi: 480 },
        screenPhysicalPixels: { width: 1170, height: 2532, scale: 3, fontScale: 1, densityDpi: 480 },
      },
    },
    SourceCode: { scriptURL: host.scriptUrl },
    AppState: { initialAppState: 'active' },
    I18nManager: { isRTL: false, doLeftAndRightSwapInRTL: true, localeIdentifier: 'en_GB' },
    StatusBarManager: { HEIGHT: 24, DEFAULT_BACKGROUND_COLOR: 0 },
    RNDeviceInfo: {
      appVersion: '1.0.0',
      buildNumber: '1',
      bundleId: 'example.qv.app',
      systemName: isIos ? 'iOS' : 'Android',
      systemVersion: '16',
      appName: 'QV',
      brand: 'x',
      deviceId: 'x',
      uniqueId: 'x',
      deviceType: 'Handset',
      isTablet: false,
      model: 'x',
    },
    RNCSafeAreaContext: {
      initialWindowMetrics: {
        insets: { top: 24, left: 0, right: 0, bottom: 24 },
        frame: { x: 0, y: 0, width: 390, height: 844 },
      },
    },
    RNPermissions: { available: ['ios.permission.camera'] },
    ReactNativeBlobUtil: { CacheDir: '/cache', DocumentDir: '/documents', DownloadDir: '/download' },
    ImageLoader: {},
    WebSocketModule: {},
    BlobModule: { BLOB_URI_SCHEME: 'content', BLOB_URI_HOST: 'x' },
    DialogManagerAndroid: {
      buttonClicked: 'buttonClicked',
      dismissed: 'dismissed',
      buttonPositive: -1,
      buttonNegative: -2,
      buttonNeutral: -3,
    },
    RNSentry: {},
  };
  const methods = {
    AppState: { getCurrentAppState: (ok) => ok({ app_state: 'active' }) },
    Appearance: { getColorScheme: () => 'light', setColorScheme() {} },
    AccessibilityInfo: {
      isReduceMotionEnabled: (ok) => ok(false),
      isTouchExplorationEnabled: (ok) => ok(false),
      isAccessibilityServiceEnabled: (ok) => ok(false),
      isHighTextContrastEnabled: (ok) => ok(false),
      isInvertColorsEnabled: (ok) => ok(false),
      isGrayscaleEnabled: (ok) => ok(false),
    },
    AccessibilityManager: {
      getCurrentReduceMotionState: (ok) => ok(false),
      getCurrentVoiceOverState: (ok) => ok(false),
    },
    IntentAndroid: {
      getInitialURL: async () => phone.launchLink ?? null,
      canOpenURL: async () => true,
      openURL: async (url) => {
        record('openURL', url);
        return true;
      },
    },
    LinkingManager: {
      getInitialURL: async () => phone.launchLink ?? null,
      canOpenURL: async () => true,
      openURL: async (url) => {
        record('openURL', url);
        return true;
      },
    },
    RNCNetInfo: {
      getCurrentState: async () => ({
        type: 'wifi',
        isConnected: true,
        isInternetReachable: true,
        details: { isConnectionExpensive: false },
      }),
      configure() {},
    },
    RNCAsyncStorage: (() => {
      const all = new Map();
      return {
        multiGet: (keys, cb) =>
          cb(
            null,
            keys.map((key) => [key, all.get(key) ?? null]),
          ),
        multiSet: (pairs, cb) => {
          pairs.forEach(([k, v]) => all.set(k, v));
          cb(null);
        },
        multiRemove: (keys, cb) => {
          keys.forEach((k) => all.delete(k));
          cb(null);
        },
        getAllKeys: (cb) => cb(null, [...all.keys()]),
        clear: (cb) => {
          all.clear();
          cb(null);
        },
        multiMerge: (p, cb) => cb(null),
      };
    })(),
    RNPermissions: {
      check: async () => 'denied',
      checkNotifications: async () => ({ status: 'denied', settings: {} }),
      requestNotifications: async () => ({ status: 'granted', settings: {} }),
    },
    RNSentry: { initNativeSdk: async (options) => void (phone.crashOptions = options) },
    RNGetRandomValues: { getRandomBase64: (n) => host.randomBase64(n) },
    RNDeviceInfo: {
      getUserAgent: async () => 'Phone',
      isEmulatorSync: () => false,
      getTotalMemory: async () => 1,
      getUsedMemory: async () => 1,
    },
    NitroModules: {
      install() {
        global.NitroModulesProxy = phone.nitro;
      },
    },
    ExceptionsManager: {
      reportException: (data) =>
        record(
          data.isFatal ? 'FATAL' : 'exception',
          `${data.message}\n${(data.stack || [])
            .slice(0, 12)
            .map((f) => `   ${f.methodName} ${f.lineNumber}:${f.column}`)
            .join('\n')}`,
        ),
    },
    NativeDOMCxx: { getParentNode: (node) => phone.parentOf(node) },
    NativeMicrotasksCxx: { queueMicrotask: host.queueMicrotask },
    NativeIdleCallbacksCxx: {
      requestIdleCallback: host.requestIdleCallback,
      cancelIdleCallback: host.cancelIdleCallback,
    },
    NativePerformanceCxx: {
      now: host.now,
      timeOrigin: () => 0,
      mark() {},
      measure() {},
      reportMark() {},
      reportMeasure() {},
      getEntries: () => [],
      getSupportedPerformanceEntryTypes: () => [],
      getMemoryInfo: () => ({}),
      getReactNativeStartupTiming: () => ({}),
      getEventCounts: () => [],
      createObserver: () => ({}),
    },
    UIManager: { getConstants: () => ({}) },
    SettingsManager: {
      settings: undefined,
      getConstants: () => ({ settings: { AppleLocale: 'en_GB', AppleLanguages: ['en-GB'] } }),
    },
  };
  // Modules that an ordinary build doesn't have, or whose absence is the documented default.
  const absent = new Set([
    'NativeReactNativeFeatureFlagsCxx',
    'NativeReactDevToolsRuntimeSettingsModule',
    'NativePerformanceObserverCxx',
    'NativeIntersectionObserverCxx',
    'NativeMutationObserverCxx',
    'ExponentConstants',
    'ExpoUpdates',
    'NativeDebuggerSessionObserverCxx',
    'ReactDevToolsSettingsManager',
    'SegmentFetcher',
    'EXDevLauncher',
    'NativeViewTransitionCxx',
    'NativeCrashTester',
    'FrameRateLogger',
    'HeadlessJsTaskSupport',
    'JSDevSupport',
    'RedBox',
    'ExpoGo',
    'NativeUnimoduleProxy',
    'ExponentFileSystem',
    'RNCWebViewManager',
    ...(isIos
      ? [
          'NativeAnimatedModule',
          'IntentAndroid',
          'DialogManagerAndroid',
          'ToastAndroid',
          'AccessibilityInfo',
          'GoogleWalletActivityModule',
        ]
      : [
          'NativeAnimatedTurboModule',
          'LinkingManager',
          'AccessibilityManager',
          'AlertManager',
          'ActionSheetManager',
          'SettingsManager',
          'PushNotificationManager',
          'ReactNativeKeyboardManager',
        ]),
  ]);
  const made = {};
  methods.PlatformLocalStorage = methods.RNCAsyncStorage;
  const moduleOf = (name) => {
    if (absent.has(name)) return null;
    // Expo's own modules aren't turbo modules.
    if (/^Expo|^EX[A-Z]/.test(name) && name !== 'ExpoModulesCore') return null;
    if (made[name]) return made[name];
    record('module', name);
    const own = {
      getConstants: () => constants[name] ?? {},
      ...(constants[name] ?? {}),
      ...(methods[name] ?? {}),
    };
    return (made[name] = new Proxy(own, {
      get(target, key) {
        if (key in target || typeof key === 'symbol') return target[key];
        if (key === 'then' || key === 'toJSON' || key === '$$typeof') return undefined;
        return (target[key] = (...args) => {
          if (!/^(add|remove)Listeners?$/.test(key))
            record('call', `${name}.${key}(${args.map((a) => typeof a).join()})`);
          return name === 'UIManager' ? undefined : Promise.resolve(undefined);
        });
      },
    }));
  };
  global.__turboModuleProxy = moduleOf;
  global.nativeModuleProxy = new Proxy(
    {},
    { get: (_, name) => (typeof name === 'string' ? moduleOf(name) : undefined) },
  );
  global.__nativeComponentRegistry__hasComponent = (name) => name !== 'DebuggingOverlay';
  global.RN$LegacyInterop_UIManager_getConstants = () => ({
    RNCMaskedView: { NativeProps: {}, directEventTypes: {}, bubblingEventTypes: {} },
  });
  global.RN$LegacyInterop_UIManager_getConstantsForViewManager = () => ({
    NativeProps: {},
    directEventTypes: {},
    bubblingEventTypes: {},
  });
  global.RN$LegacyInterop_UIManager_getDefaultEventTypes = () => ({});
};
