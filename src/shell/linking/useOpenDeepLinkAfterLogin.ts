import { useAtom, useAtomValue } from 'jotai';
import { useEffect } from 'react';
import { canOpenLinksAtom, deepLinkAtom, pathOf } from '@/core/navigation';
import { useAppState } from '@/core/platform/app-state';
import { openPath } from './openPath';

/** Opens each link that comes, and the one that has waited for the login or the unlocking. */
export function useOpenDeepLinkAfterLogin() {
  const [link, setLink] = useAtom(deepLinkAtom);
  const canOpen = useAtomValue(canOpenLinksAtom);
  // A phone hands the link over before the app is back, and a long absence locks it only then.
  const isActive = useAppState() === 'active';
  useEffect(() => {
    if (!link || !canOpen || !isActive) return;
    try {
      openPath(pathOf(link));
    } catch (error) {
      // Some paths have a token in them, so the link itself isn't noted.
      console.error('Error opening deep link: ', error);
    } finally {
      setLink('');
    }
  }, [link, canOpen, isActive, setLink]);
}
