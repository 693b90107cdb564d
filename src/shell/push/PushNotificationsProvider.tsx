import { useEffect, type ReactNode } from 'react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { captureException } from '@/core/crash';
import { tryOpenDeepLink } from '@/core/navigation';
import { dropPushToken, subscribeToOpenedMessages } from '@/core/platform/push';
import { onLogout } from '@/core/session/onLogout';

// The last customer's payments are nobody's business here any more.
onLogout(
  () =>
    void dropPushToken().catch((error) =>
      captureException(error, { tags: { namespace: 'push-notifications' } }),
    ),
);

/** Opens the page of a message that was tapped outside, and measures the phone's edges for everything inside. */
export function PushNotificationsProvider({ children }: { children: ReactNode }) {
  useEffect(
    () =>
      subscribeToOpenedMessages(({ data }) => {
        if (data?.link) tryOpenDeepLink(data.link);
      }),
    [],
  );
  return <SafeAreaProvider initialMetrics={initialWindowMetrics}>{children}</SafeAreaProvider>;
}
