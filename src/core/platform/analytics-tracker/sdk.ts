import { getWebViewCallback, newTracker } from '@snowplow/react-native-tracker';
import {
  buildEcommerceTransaction,
  buildEcommerceTransactionItem,
  type TrackerCore,
} from '@snowplow/tracker-core';
import type { AnalyticsTracker, TrackerOptions, Transaction } from './types';

export async function startTracker(options: TrackerOptions): Promise<AnalyticsTracker> {
  let core: TrackerCore;
  const { trackScreenViewEvent, trackSelfDescribingEvent, setUserId } = await newTracker({
    ...options,
    // The app says itself what happened.
    screenEngagementAutotracking: false,
    lifecycleAutotracking: false,
    // Cookies of other services at the same address are none of the collector's business.
    credentials: 'omit',
    plugins: [{ activateCorePlugin: (activated) => (core = activated) }],
  });
  return {
    trackScreenView: (name, contexts) => trackScreenViewEvent({ name }, contexts),
    trackSelfDescribingEvent,
    trackTransaction({ items, ...transaction }: Transaction) {
      core.track(buildEcommerceTransaction(transaction));
      for (const item of items) {
        core.track(buildEcommerceTransactionItem({ orderId: transaction.orderId, ...item }));
      }
    },
    trackWebViewMessage: (data) => getWebViewCallback()({ nativeEvent: { data } }),
    setUserId,
  };
}
