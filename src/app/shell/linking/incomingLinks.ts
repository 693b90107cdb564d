import { useEffect } from 'react';
import { tryOpenDeepLink } from '@/app/navigation';
import { getInitialUrl, subscribeToUrls } from '@/app/platform/links';
import { getInitialMessage } from '@/app/platform/push';

// Once in a process: after an unlock, the link that started the app is an old one.
let isLaunchLinkTaken = false;

async function takeLaunchLink() {
  if (isLaunchLinkTaken) return;
  isLaunchLinkTaken = true;
  const notification = await getInitialMessage();
  const link = notification?.data?.link || (await getInitialUrl());
  if (link) await tryOpenDeepLink(link);
}

/** Takes in every link, whether the app is open, locked or logged out. */
export function useIncomingLinks() {
  useEffect(() => {
    void takeLaunchLink();
    return subscribeToUrls((link) => void tryOpenDeepLink(link));
  }, []);
}
