import { useSetAtom } from 'jotai';
import { useEffect, type ReactNode } from 'react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { captureException } from '@/core/crash';
import { tryOpenDeepLink } from '@/core/navigation';
import {
  dropPushToken,
  handleForegroundNotifications,
  inAppNotificationAtom,
  onNotificationOpenFromBackgroundState,
} from '@/core/push';
import { onLogout } from '@/core/session/onLogout';

// The last customer's payments are nobody's business here any more.
onLogout(
  () =>
    void dropPushToken().catch((error) =>
      captureException(error, { tags: { namespace: 'push-notifications' } }),
    ),
);

/**
 * Takes in push messages: what comes while the app is in front is kept for the banner and the screens, and what was
 * tapped outside opens its page. It also measures the phone's edges for everything inside.
 */
export function PushNotificationsProvider({ children }: { children: ReactNode }) {
  const keep = useSetAtom(inAppNotificationAtom);
  useEffect(() => handleForegroundNotifications(keep), [keep]);
  useEffect(
    () =>
      onNotificationOpenFromBackgroundState(({ data }) => {
        if (data?.link) tryOpenDeepLink(data.link);
      }),
    [],
  );
  return <SafeAreaProvider initialMetrics={initialWindowMetrics}>{children}</SafeAreaProvider>;
}
