import { useEffect } from 'react';
import { getInitialUrl, subscribeToUrls } from '@/core/platform/links';
import { buildSettings } from '@/core/buildSettings';
import { isE2EAction } from '@/core/navigation/links';

async function handle(link: string | null) {
  if (!link || !isE2EAction(link)) return;
  // Loaded on demand, so that customers don't load the code of the test actions.
  const { handleE2EActions } = await import('./handleE2EActions');
  handleE2EActions(link);
}

/** Lets automated tests set the state of a test build by a link. */
export function useE2EDeepLinkHandler() {
  useEffect(() => {
    if (!buildSettings.isTestBuild) return undefined;
    void getInitialUrl().then(handle);
    return subscribeToUrls(handle);
  }, []);
}
