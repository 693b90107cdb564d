import { useEffect } from 'react';
import { captureException } from '@/app/crash';
import { tryOpenDeepLink } from '@/app/navigation';
import { getInitialUrl, subscribeToUrls } from '@/app/platform/links';
import { getNotificationFromQuitState } from '@/app/push';

/** The link that this process was started with. After an unlock it is an old one. */
let launchLink: string | undefined;

async function takeLaunchLink() {
  const notification = await getNotificationFromQuitState();
  const link = notification?.data?.link || (await getInitialUrl());
  if (!link || link === launchLink) return;
  launchLink = link;
  tryOpenDeepLink(link);
}

/** Takes in every link, whether the app is open, locked or logged out. */
export function useIncomingLinks() {
  useEffect(() => {
    takeLaunchLink().catch(captureException);
    return subscribeToUrls(tryOpenDeepLink);
  }, []);
}
