import { beforeSdk } from './early';
import type * as SdkModule from './crashSdk';
import type { Breadcrumb, ReportDetails, StartOptions } from './types';

export type { Breadcrumb, CrashEvent, ReportDetails, StartOptions } from './types';

type Sdk = typeof SdkModule;
type Step = (sdk: Sdk) => void;

/** Enough for the errors of a failed start. The limit keeps the list short if the reporter never starts. */
const MOST_WAITING = 100;

let sdk: Sdk | undefined;
let load = () => {};
const waiting: Step[] = [];

/** Runs the step now or, in order, once the SDK has loaded. */
function withSdk(step: Step) {
  if (sdk) step(sdk);
  else if (waiting.length < MOST_WAITING) waiting.push(step);
}

/** Resolves when the reporter has started, which may be after the first screen. */
export const startCrashReporter = (options: StartOptions) =>
  new Promise<void>((resolve) => {
    let isLoading = false;
    load = async () => {
      if (isLoading || sdk) return;
      isLoading = true;
      try {
        const loaded = await import('./crashSdk');
        stopWatching();
        loaded.start(options);
        sdk = loaded;
        for (const step of waiting.splice(0)) step(loaded);
        resolve();
      } catch (error) {
        // The next report tries again.
        console.warn('The crash reporter could not start', error);
      }
      isLoading = false;
    };
    const stopWatching = beforeSdk(() => load(), captureException);
  });

export function captureException(error: unknown, details?: ReportDetails) {
  withSdk(({ captureException: capture }) => capture(error, details));
  load();
}

export function captureMessage(message: string, details?: ReportDetails) {
  withSdk(({ captureMessage: capture }) => capture(message, details));
  load();
}

export function addBreadcrumb(breadcrumb: Breadcrumb) {
  const timestamp = Date.now() / 1000;
  withSdk(({ addBreadcrumb: add }) => add({ ...breadcrumb, timestamp }));
}

/** Adds a value to all later reports. */
export const setReportExtra = (name: string, value: unknown) =>
  withSdk(({ setExtra }) => setExtra(name, value));

/** Pass null after the log-out. */
export const setReportUser = (user: { id: string; username: string } | null) =>
  withSdk(({ setUser }) => setUser(user));

/** Measures navigation times, after the navigation container has registered. */
export const navigationInstrumentation = {
  registerNavigationContainer: (container: unknown) =>
    withSdk(({ navigation }) => navigation.registerNavigationContainer(container)),
};
