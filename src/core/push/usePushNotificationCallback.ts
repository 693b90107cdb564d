import { useAtomValue } from 'jotai';
import { useEffect, useEffectEvent } from 'react';
import type { PushMessage } from '@/core/platform/push';
import { inAppNotificationAtom } from './inAppNotification';

/**
 * Calls back for push messages that arrive with the app in front, and for the one whose banner is open when the
 * screen opens. The patterns are matched anywhere in the message's link. Without patterns every message counts.
 */
export function usePushNotificationCallback(
  patterns: readonly string[],
  callback: (message: PushMessage) => void,
) {
  const message = useAtomValue(inAppNotificationAtom);
  const tell = useEffectEvent((arrived: PushMessage) => {
    const link = arrived.data?.link;
    const isMeant =
      patterns.length === 0 || (link && patterns.some((pattern) => new RegExp(pattern).test(link)));
    if (isMeant) callback(arrived);
  });
  useEffect(() => {
    if (message) tell(message);
  }, [message]);
}
