import { useAtom } from 'jotai';
import { useCallback } from 'react';
import { inAppNotificationAtom } from '@/app/push';
import { InAppNotification } from './InAppNotification';

/** Shows the last message. It stands inside the app lock, so that a locked phone tells nobody what was spent. */
export function InAppNotifications() {
  const [message, setMessage] = useAtom(inAppNotificationAtom);
  // One that is leaving doesn't take the next one with it.
  const remove = useCallback(
    () => setMessage((current) => (current === message ? undefined : current)),
    [message, setMessage],
  );
  if (!message?.notification) return null;
  return (
    <InAppNotification {...message.notification} deeplink={message.data?.link || null} onClose={remove} />
  );
}
