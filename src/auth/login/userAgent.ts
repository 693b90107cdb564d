import { atom, useAtomValue } from 'jotai';
import { useEffect } from 'react';
import { getUserAgent } from '@/core/platform/device';
import { store } from '@/core/state/store';

const userAgentAtom = atom<string | undefined>(undefined);

/** Asks the phone for its user agent before the login page needs it. */
export function useSetUserAgent() {
  useEffect(() => {
    void getUserAgent().then((userAgent) => store.set(userAgentAtom, userAgent));
  }, []);
}

export const useUserAgent = () => useAtomValue(userAgentAtom);
