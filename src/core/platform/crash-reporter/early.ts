const FIRST_SCREEN = 2000;

type Handler = (error: unknown, isFatal?: boolean) => void;
declare const ErrorUtils: { getGlobalHandler(): Handler; setGlobalHandler(handler: Handler): void };

/**
 * Catches errors until the SDK has loaded, so that the first screen doesn't wait for it. An error loads the SDK at
 * once.
 */
export function beforeSdk(load: () => void, report: (error: unknown) => void) {
  const before = ErrorUtils.getGlobalHandler();
  const handler: Handler = (error, isFatal) => {
    report(error);
    // After a fatal error the phone ends the app. The delay gives the report time to be sent.
    setTimeout(() => before(error, isFatal), isFatal ? 1000 : 0);
  };
  ErrorUtils.setGlobalHandler(handler);
  setTimeout(load, FIRST_SCREEN);
  return () => {
    if (ErrorUtils.getGlobalHandler() === handler) ErrorUtils.setGlobalHandler(before);
  };
}
