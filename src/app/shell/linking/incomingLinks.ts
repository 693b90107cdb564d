import { useEffect } from 'react';
import { captureException } from '@/app/crash';
import { tryOpenDeepLink } from '@/app/navigation';
import { getInitialUrl, subscribeToUrls } from '@/app/platform/links';
import { takeRestart } from '@/app/platform/restart';
import { getNotificationFromQuitState } from '@/app/push';

async function takeLaunchLink() {
  if (takeRestart()) return;
  const notification = await getNotificationFromQuitState();
  const link = notification?.data?.link || (await getInitialUrl());
  if (link) tryOpenDeepLink(link);
}

/** Takes in every link, whether the app is open, locked or logged out. */
export function useIncomingLinks() {
  useEffect(() => {
    takeLaunchLink().catch(captureException);
    return subscribeToUrls(tryOpenDeepLink);
  }, []);
}
