import { useEffect } from 'react';
import { getInitialUrl, subscribeToUrls } from '@/core/platform/links';
import { settings } from '@/core/settings';
import { isE2EAction } from '@/core/navigation/isE2EAction';

async function handle(link: string | null) {
  if (!link || !isE2EAction(link)) return;
  // What the links can do stays out of everybody else's start.
  const { handleE2EActions } = await import('./handleE2EActions');
  handleE2EActions(link);
}

/** Lets an automated test put a test build into a given state by a link. */
export function useE2EDeepLinkHandler() {
  useEffect(() => {
    if (!settings.isTestBuild) return undefined;
    void getInitialUrl().then(handle);
    return subscribeToUrls(handle);
  }, []);
}
