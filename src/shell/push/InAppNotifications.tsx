import { useAtom } from 'jotai';
import { useCallback, useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';
import { vibrate } from '@/core/platform/haptics';
import { WindowLayer } from '@/core/platform/window-cover';
import { inAppNotificationAtom } from '@/core/push';
import { InAppNotification } from './InAppNotification';

/** Shows the last message. It stands inside the app lock, so that a locked phone tells nobody what was spent. */
export function InAppNotifications() {
  const [message, setMessage] = useAtom(inAppNotificationAtom);
  // One that is leaving doesn't take the next one with it.
  const remove = useCallback(
    () => setMessage((current) => (current === message ? undefined : current)),
    [message, setMessage],
  );
  useEffect(() => {
    if (!message?.notification) return;
    vibrate();
    // Phones read out what they are told to, browsers what appears.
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
