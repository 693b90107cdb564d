import { useEffect } from 'react';
import { captureException } from '@/app/crash';
import { tryOpenDeepLink } from '@/app/navigation';
import { getInitialUrl, subscribeToUrls } from '@/app/platform/links';
import { takeRestart } from '@/app/platform/restart';
import { getNotificationFromQuitState } from '@/app/push';

/** The link that started this process. Android hands it over again when it makes the app's window anew. */
let launchLink: string | undefined;

async function takeLaunchLink() {
  if (takeRestart()) return;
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
