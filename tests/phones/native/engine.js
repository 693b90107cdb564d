/**
 * What React Native's own code puts around a bundle before it runs: timers, the console, the way for errors. `host` is
 * the test. Like its neighbours, this runs beside the bundle, in the bundle's own world.
 */
module.exports = (global, host, phone) => {
  const { record } = host;
  if (typeof global.HermesInternal === 'undefined')
    global.HermesInternal = {
      hasPromise: () => true,
      getRuntimeProperties: () => ({}),
      enablePromiseRejectionTracker() {},
    };
  global.RN$Bridgeless = true;
  global.nativePerformanceNow = host.now;
  global.nativeLoggingHook = (text, level) => record(['trace', 'info', 'warn', 'error'][level], String(text));
  for (const name of [
    'setTimeout',
    'clearTimeout',
    'setInterval',
    'clearInterval',
    'requestAnimationFrame',
    'cancelAnimationFrame',
    'requestIdleCallback',
    'cancelIdleCallback',
    'queueMicrotask',
  ])
    global[name] = host[name];
  global.nativeRuntimeScheduler = undefined;
  // Hermes has these itself.
  global.atob ??= host.atob;
  global.btoa ??= host.btoa;
  if (typeof global.TextEncoder === 'undefined')
    global.TextEncoder = class TextEncoder {
      get encoding() {
        return 'utf-8';
      }
      encode(text = '') {
        return Uint8Array.from(host.utf8(String(text)));
      }
    };
  global.RN$handleException = (error, isFatal) => {
    record(isFatal ? 'FATAL' : 'exception', `${(error && error.stack) || error}`);
    return true;
  };
  const callable = {};
  global.RN$registerCallableModule = (name, factory) => {
    callable[name] = factory;
  };
  phone.call = (name, method, ...args) => callable[name]()[method](...args);
};
