import { useAtom } from 'jotai';
import { useCallback, useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';
import { vibrate } from '@/core/platform/haptics';
import { WindowLayer } from '@/core/platform/window-cover';
import { inAppNotificationAtom } from '@/core/push';
import { InAppNotification } from './InAppNotification';

/** Shows the last push message. It is inside the app lock, so that a locked app doesn't show payments. */
export function InAppNotifications() {
  const [message, setMessage] = useAtom(inAppNotificationAtom);
  // Leaves a newer message alone.
  const remove = useCallback(
    () => setMessage((current) => (current === message ? undefined : current)),
    [message, setMessage],
  );
  useEffect(() => {
    if (!message?.notification) return;
    vibrate();
    // Browsers read out new alerts themselves. Phones need this call.
    const { title, body } = message.notification;
    AccessibilityInfo.announceForAccessibility([title, body].filter(Boolean).join('. '));
  }, [message]);

  if (!message?.notification) return null;
  return (
    <WindowLayer>
      <InAppNotification {...message.notification} deeplink={message.data?.link || null} onClose={remove} />
    </WindowLayer>
  );
}
