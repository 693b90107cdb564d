import AsyncStorage from '@react-native-async-storage/async-storage';
import { getWebViewCallback, newTracker } from '@snowplow/react-native-tracker';
import {
  buildEcommerceTransaction,
  buildEcommerceTransactionItem,
  type TrackerCore,
} from '@snowplow/tracker-core';
import { v4 as newId } from 'uuid';
import type { AnalyticsTracker, TrackerOptions, Transaction } from './types';

export async function startTracker(options: TrackerOptions): Promise<AnalyticsTracker> {
  let core: TrackerCore;
  const { trackScreenViewEvent, trackSelfDescribingEvent, setUserId, getSessionState } = await newTracker({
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
      core.track(buildEcommerceTransaction(transaction));
      for (const item of items) {
        core.track(buildEcommerceTransactionItem({ orderId: transaction.orderId, ...item }));
      }
    },
    trackWebViewMessage: (data) => getWebViewCallback()({ nativeEvent: { data } }),
    setUserId,
    async forgetUser() {
      setUserId('');
      // The SDK has no function for new ids. It adds this object to each event, and stores it under this name.
      const session = Object.assign((await getSessionState())!, {
        userId: newId(),
        sessionId: newId(),
        previousSessionId: undefined,
        sessionIndex: 1,
        eventIndex: 0,
      });
      await AsyncStorage.setItem(`snowplow_${options.namespace}_session`, JSON.stringify(session));
    },
  };
}
