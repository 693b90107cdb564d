import { useAtom, useAtomValue } from 'jotai';
import { useEffect } from 'react';
import { canOpenLinksAtom, deepLinkAtom, pathOf } from '@/app/navigation';
import { openPath } from './openPath';

/** Opens the link that has waited for the login or the unlocking. */
export function useOpenDeepLinkAfterLogin() {
  const [link, setLink] = useAtom(deepLinkAtom);
  const canOpen = useAtomValue(canOpenLinksAtom);
  useEffect(() => {
    if (!link || !canOpen) return;
    try {
      openPath(pathOf(link));
    } catch (error) {
      console.error('Error opening deep link: ', link, error);
    } finally {
      setLink('');
    }
  }, [link, canOpen, setLink]);
}
