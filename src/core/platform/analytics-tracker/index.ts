/*
 * Queues tracker calls as steps, and runs them one after another once the SDK has loaded. Callers
 * never wait, and a failure only leads to a warning.
 */
import type { AnalyticsTracker, TrackerOptions } from './types';

export type { AnalyticsTracker, SelfDescribing, TrackerOptions, Transaction } from './types';

type Step = (sdk: AnalyticsTracker) => void | Promise<void>;

/** A tracker that loads its SDK with the first event, so that no screen waits for it. */
export function createAnalyticsTracker(options: TrackerOptions): AnalyticsTracker {
  const waiting: Step[] = [];
  let sdk: AnalyticsTracker | undefined;
  let isRunning = false;

  async function run() {
    // One run at a time keeps the steps in order; the running loop also picks up steps added
    // meanwhile.
    if (isRunning) return;
    isRunning = true;
    try {
      sdk ??= await (await import('./trackerSdk')).startTracker(options);
      // A step leaves the queue before it runs, so a failed one isn't repeated, while those behind
      // it stay.
      while (waiting.length > 0) await waiting.shift()!(sdk);
    } catch (error) {
      // The next event sends the waiting ones too.
      console.warn('An event could not be tracked', error);
    }
    isRunning = false;
  }
  const track = (step: Step) => {
    waiting.push(step);
    void run();
  };

  return {
    trackScreenView: (name, contexts) => track((tracker) => tracker.trackScreenView(name, contexts)),
    trackSelfDescribingEvent: (event, contexts) =>
      track((tracker) => tracker.trackSelfDescribingEvent(event, contexts)),
    trackTransaction: (transaction) => track((tracker) => tracker.trackTransaction(transaction)),
    trackWebViewMessage: (message) => track((tracker) => tracker.trackWebViewMessage(message)),
    // Only waits in the queue, without starting a run, but still comes before any later event.
    setUserId: (userId) => void waiting.push((tracker) => tracker.setUserId(userId)),
    forgetUser: () => track((tracker) => tracker.forgetUser()),
  };
}
