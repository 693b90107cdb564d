/*
 * Starts the Snowplow tracker and fits its functions to `AnalyticsTracker`. Screen views and other
 * events go through the tracker's own functions, while transactions are built by hand and sent
 * through its core.
 */
import { getWebViewCallback, newTracker } from '@snowplow/react-native-tracker';
import {
  buildEcommerceTransaction,
  buildEcommerceTransactionItem,
  type TrackerCore,
} from '@snowplow/tracker-core';
import type { AnalyticsTracker, TrackerOptions, Transaction } from './types';

export async function startTracker(options: TrackerOptions): Promise<AnalyticsTracker> {
  // The plugin below fills this in when the tracker activates it; `trackTransaction` depends on
  // that.
  let core: TrackerCore;
  const { trackScreenViewEvent, trackSelfDescribingEvent, setUserId } = await newTracker({
    ...options,
    // The app tracks its screens and events itself.
    screenEngagementAutotracking: false,
    lifecycleAutotracking: false,
    // The collector must not get the cookies of other services on the same host.
    credentials: 'omit',
    plugins: [{ activateCorePlugin: (activated) => (core = activated) }],
  });
  return {
    trackScreenView: (name, contexts) => trackScreenViewEvent({ name }, contexts),
    trackSelfDescribingEvent,
    trackTransaction({ items, ...transaction }: Transaction) {
      // One event for the order, then one for each item, tied to it by `orderId`.
      core.track(buildEcommerceTransaction(transaction));
      for (const item of items) {
        core.track(buildEcommerceTransactionItem({ orderId: transaction.orderId, ...item }));
      }
    },
    // The callback expects a web view's message event, so the bare text is wrapped like one.
    trackWebViewMessage: (data) => getWebViewCallback()({ nativeEvent: { data } }),
    setUserId,
  };
}
