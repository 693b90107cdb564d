import { useAtomValue } from 'jotai';
import { useEffect, useEffectEvent } from 'react';
import type { PushMessage } from '@/core/platform/push';
import { inAppNotificationAtom } from './inAppNotification';

/**
 * Tells a screen of the messages that come while the app is in front, and of the one that is there when it opens.
 * The patterns are searched for anywhere in a message's link; without any, every message counts.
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
