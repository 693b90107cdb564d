import { atom, useAtom } from 'jotai';
import { store } from '@/core/state/store';
import { onLogout } from '@/core/session/onLogout';

/** The cards that were ordered in plastic. The service may take a while to call them physical ones. */
const orderedCardsAtom = atom<readonly string[]>([]);
onLogout(() => store.set(orderedCardsAtom, []));

export const useOrderedCards = () => useAtom(orderedCardsAtom);
