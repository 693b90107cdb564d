import { useEffect, useState } from 'react';
import { captureException } from '@/core/crash';
import { tryOpenDeepLink } from '@/core/navigation';
import { getInitialUrl, subscribeToUrls } from '@/core/platform/links';
import { takeRestart } from '@/core/platform/restart';
import { getInitialMessage } from '@/core/platform/push';

/** Milliseconds that the first screen waits for the phone to name the link. */
const PATIENCE = 150;

async function takeLaunchLink() {
  if (takeRestart()) return;
  const notification = await getInitialMessage();
  const link = notification?.data?.link || (await getInitialUrl());
  if (link) tryOpenDeepLink(link);
}

/** Takes the link that started the app. Returns whether the first screen can open, which may have to wait for it. */
export function useLaunchLink({ isAwaited }: { isAwaited: boolean }) {
  const [isKnown, setKnown] = useState(!isAwaited);
  useEffect(() => {
    const show = () => setKnown(true);
    takeLaunchLink().catch(captureException).finally(show);
    // Some phones don't answer. A later link opens like any other.
    const timer = setTimeout(show, PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  return isKnown;
}

/** Receives the links that open the running app, also while it is locked or logged out. */
export const useIncomingLinks = () => useEffect(() => subscribeToUrls(tryOpenDeepLink), []);
