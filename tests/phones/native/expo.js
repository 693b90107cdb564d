// Expo reads names such as `__expo_module_name__`.
// oxlint-disable no-underscore-dangle

/** The native half of Expo's modules. */
module.exports = (global, host, phone) => {
  const { record } = host;
  const isIos = host.os === 'ios';
  class EventEmitter {
    #map = new Map();
    addListener(name, listener) {
      const set = this.#map.get(name) ?? new Set();
      set.add(listener);
      this.#map.set(name, set);
      return { remove: () => set.delete(listener) };
    }
    removeListener(name, listener) {
      this.#map.get(name)?.delete(listener);
    }
    removeAllListeners(name) {
      this.#map.delete(name);
    }
    emit(name, ...args) {
      for (const listener of [...(this.#map.get(name) ?? [])]) listener.apply(this, args);
    }
    listenerCount(name) {
      return this.#map.get(name)?.size ?? 0;
    }
    startObserving() {}
    stopObserving() {}
  }
  class NativeModule extends EventEmitter {}
  class SharedObject extends EventEmitter {
    release() {}
  }
  class SharedRef extends SharedObject {}
  const expoModule = (own) => Object.assign(new NativeModule(), own);
  class NativeResponse extends SharedObject {
    answer = null;
    bodyUsed = false;
    get _rawHeaders() {
      return this.answer.headers;
    }
    get status() {
      return this.answer.status;
    }
    get statusText() {
      return '';
    }
    get url() {
      return this.answer.url;
    }
    get redirected() {
      return false;
    }
    async startStreaming() {
      this.bodyUsed = true;
      return Uint8Array.from(this.answer.bytes);
    }
    cancelStreaming() {}
    async arrayBuffer() {
      this.bodyUsed = true;
      return Uint8Array.from(this.answer.bytes).buffer;
    }
    async text() {
      this.bodyUsed = true;
      return String(this.answer.text);
    }
  }
  class NativeRequest extends SharedObject {
    constructor(response) {
      super();
      this.response = response;
    }
    start(url, init, body) {
      return new Promise((resolve, reject) => {
        this.reject = reject;
        host.fetch(url, { method: init.method, headers: init.headers }, body, (answer, error) => {
          if (error) return reject(new Error(error));
          this.response.answer = { ...answer, headers: answer.headers.map(([a, b]) => [a, b]) };
          resolve(this.response);
        });
      });
    }
    cancel() {
      this.reject?.(new Error('Canceled'));
    }
  }
  const voidModule = () => expoModule({});
  phone.keychain ??= new Map();
  const { keychain } = phone;
  global.expo = {
    EventEmitter,
    NativeModule,
    SharedObject,
    SharedRef,
    uuidv4: () => host.uuid(),
    uuidv5: () => host.uuid(),
    getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
    reloadAppAsync: async () => record('reload', ''),
    cacheDir: '/cache',
    documentsDir: '/documents',
    modules: {
      ExpoFetchModule: expoModule({ NativeRequest, NativeResponse }),
      ExponentConstants: expoModule({
        executionEnvironment: 'bare',
        manifest: null,
        appOwnership: null,
        getConstants: () => ({}),
      }),
      ExpoAsset: expoModule({ downloadAsync: async (url) => url }),
      ExpoFontLoader: expoModule({ getLoadedFonts: () => ['WorkSans-Regular'], loadAsync: async () => {} }),
      ExpoFontUtils: voidModule(),
      ExpoSplashScreen: expoModule({
        preventAutoHideAsync: async () => true,
        hide() {
          record('splash', 'hidden');
        },
        hideAsync: async () => record('splash', 'hidden'),
        setOptions() {},
        internalPreventAutoHideAsync: async () => true,
        internalMaybeHideAsync: async () => true,
      }),
      ExpoLocalAuthentication: expoModule({
        getEnrolledLevelAsync: async () => 0,
        supportedAuthenticationTypesAsync: async () => [],
        authenticateAsync: async () => ({ success: true }),
      }),
      ExpoSecureStore: expoModule({
        getValueWithKeySync: (key) => keychain.get(key) ?? null,
        setValueWithKeySync: (value, key) => void keychain.set(key, value),
      }),
      ExpoClipboard: expoModule({ setStringAsync: async () => true }),
      ExpoTorch: expoModule({ ON: 'ON', OFF: 'OFF', setStateAsync: async () => {} }),
      ExpoStoreReview: expoModule({ isAvailableAsync: async () => true, requestReview: async () => {} }),
      ...(isIos
        ? {
            ExpoScreenCapture: expoModule({
              preventScreenCapture: async () => {},
              allowScreenCapture: async () => {},
            }),
          }
        : {
            GoogleWalletActivityModule: expoModule({
              clearWebStorage: async () => {},
              forbidCapture: async () => {},
              elapsedRealtime: () => host.now(),
            }),
            ExpoIntentLauncher: expoModule({ startActivity: async () => ({ resultCode: 0 }) }),
            ExpoNotificationChannelManager: voidModule(),
            ExpoNotificationChannelGroupManager: voidModule(),
          }),
      ExpoDocumentPicker: expoModule({ getDocumentAsync: async () => ({ canceled: true, assets: null }) }),
      ExponentImagePicker: expoModule({
        getCameraPermissionsAsync: async () => ({ granted: false, canAskAgain: true, status: 'denied' }),
        requestCameraPermissionsAsync: async () => ({ granted: true, status: 'granted' }),
        launchCameraAsync: async () => ({ canceled: true, assets: null }),
      }),
      FileSystem: expoModule({
        FileSystemFile: class extends SharedObject {},
        FileSystemDirectory: class extends SharedObject {},
        cacheDirectory: '/cache',
        documentDirectory: '/documents',
      }),
      ExpoPushTokenManager: expoModule({ getDevicePushTokenAsync: async () => 'token' }),
      ExpoNotificationsEmitter: expoModule({
        getLastNotificationResponse: () => null,
        clearLastNotificationResponse() {},
      }),
      ExpoNotificationsHandlerModule: voidModule(),
      ExpoNotificationPermissionsModule: voidModule(),
      ExpoBadgeModule: voidModule(),
      ExpoNotificationPresenter: voidModule(),
      ExpoNotificationScheduler: voidModule(),
      ExpoNotificationCategoriesModule: voidModule(),
      NotificationsServerRegistrationModule: expoModule({
        getInstallationIdAsync: async () => 'x',
        getRegistrationInfoAsync: async () => null,
        setRegistrationInfoAsync: async () => {},
      }),
      ExpoBackgroundNotificationTasksModule: voidModule(),
      ExpoTopicSubscriptionModule: voidModule(),
      ExpoKeepAwake: voidModule(),
      ExpoApplication: expoModule({ applicationId: 'example.qv.app' }),
    },
  };
  for (const [name, module] of Object.entries(global.expo.modules)) module.__expo_module_name__ = name;
  phone.tellExpo = (name, event, detail) => global.expo.modules[name].emit(event, detail);
};
