const FIRST_SCREEN = 2000;

type Handler = (error: unknown, isFatal?: boolean) => void;
declare const ErrorUtils: { getGlobalHandler(): Handler; setGlobalHandler(handler: Handler): void };

/** The first screen doesn't wait for the SDK. What breaks before it is there is kept, and brings it at once. */
export function beforeSdk(load: () => void, report: (error: unknown) => void) {
  const before = ErrorUtils.getGlobalHandler();
  const handler: Handler = (error, isFatal) => {
    report(error);
    // The phone ends the app after a fatal one, so the report gets a moment to leave.
    setTimeout(() => before(error, isFatal), isFatal ? 1000 : 0);
  };
  ErrorUtils.setGlobalHandler(handler);
  setTimeout(load, FIRST_SCREEN);
  return () => {
    if (ErrorUtils.getGlobalHandler() === handler) ErrorUtils.setGlobalHandler(before);
  };
}
