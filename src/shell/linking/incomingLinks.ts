import { useEffect } from 'react';
import { captureException } from '@/core/crash';
import { tryOpenDeepLink } from '@/core/navigation';
import { getInitialUrl, subscribeToUrls } from '@/core/platform/links';
import { takeRestart } from '@/core/platform/restart';
import { getNotificationFromQuitState } from '@/core/push';

async function takeLaunchLink() {
  if (takeRestart()) return;
  const notification = await getNotificationFromQuitState();
  const link = notification?.data?.link || (await getInitialUrl());
  if (link) tryOpenDeepLink(link);
}

/** Receives all links, also while the app is locked or logged out. */
export function useIncomingLinks() {
  useEffect(() => {
    takeLaunchLink().catch(captureException);
    return subscribeToUrls(tryOpenDeepLink);
  }, []);
}
