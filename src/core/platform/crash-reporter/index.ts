import { beforeSdk } from './early';
import type * as SdkModule from './sdk';
import type { Breadcrumb, ReportDetails, StartOptions } from './types';

export type { Breadcrumb, CrashEvent, ReportDetails, StartOptions } from './types';

type Sdk = typeof SdkModule;
type Step = (sdk: Sdk) => void;

/** Enough for a start that goes wrong; without a started reporter nothing piles up. */
const MOST_WAITING = 100;

let sdk: Sdk | undefined;
let load = () => {};
const waiting: Step[] = [];

/** Now, or in the same order as soon as the SDK is there. */
function withSdk(step: Step) {
  if (sdk) step(sdk);
  else if (waiting.length < MOST_WAITING) waiting.push(step);
}

/** Resolves when the reporter runs, which may be after the first screen. */
export const startCrashReporter = (options: StartOptions) =>
  new Promise<void>((resolve) => {
    let isLoading = false;
    load = async () => {
      if (isLoading || sdk) return;
      isLoading = true;
      try {
        const loaded = await import('./sdk');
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

/** Rides along with every later report. */
export const setReportExtra = (name: string, value: unknown) =>
  withSdk(({ setExtra }) => setExtra(name, value));

/** Null once nobody is logged in. */
export const setReportUser = (user: { id: string; username: string } | null) =>
  withSdk(({ setUser }) => setUser(user));

/** Measures how long a navigation takes, once its container has registered. */
export const navigationInstrumentation = {
  registerNavigationContainer: (container: unknown) =>
    withSdk(({ navigation }) => navigation.registerNavigationContainer(container)),
};
