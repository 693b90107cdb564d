import { useEffect, type ReactNode } from 'react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { tryOpenDeepLink } from '@/app/navigation';
import { subscribeToOpenedMessages } from '@/app/platform/push';

/** Opens what a tapped notification leads to. It also measures the phone's edges for everything inside. */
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
