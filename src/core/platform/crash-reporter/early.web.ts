const FIRST_SCREEN = 2000;

/**
 * Catches errors until the SDK has loaded, so that the first screen doesn't wait for it. An error loads the SDK at
 * once.
 */
export function beforeSdk(load: () => void, report: (error: unknown) => void) {
  const onError = (event: ErrorEvent) => report(event.error ?? event.message);
  const onRejection = (event: PromiseRejectionEvent) => report(event.reason);
  window.addEventListener('error', onError);
  window.addEventListener('unhandledrejection', onRejection);
  setTimeout(load, FIRST_SCREEN);
  return () => {
    window.removeEventListener('error', onError);
    window.removeEventListener('unhandledrejection', onRejection);
  };
}
