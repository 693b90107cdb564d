import { useAtom, useAtomValue } from 'jotai';
import { useEffect } from 'react';
import { canOpenLinksAtom, deepLinkAtom, pathOf } from '@/core/navigation';
import { useAppState } from '@/core/platform/app-state';
import { openPath } from './openPath';

/** Opens links as they arrive, and a waiting one after the login or unlocking. */
export function useOpenDeepLinkAfterLogin() {
  const [link, setLink] = useAtom(deepLinkAtom);
  const canOpen = useAtomValue(canOpenLinksAtom);
  // Phones deliver a link before the app is active again, and a long absence locks the app only then.
  const isActive = useAppState() === 'active';
  useEffect(() => {
    if (!link || !canOpen || !isActive) return;
    try {
      openPath(pathOf(link));
    } catch (error) {
      // Doesn't log the link, since some paths contain a token.
      console.error('Error opening deep link: ', error);
    } finally {
      setLink('');
    }
  }, [link, canOpen, isActive, setLink]);
}
