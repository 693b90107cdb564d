import { atom, useAtom } from 'jotai';
import { store } from '@/core/state/store';
import { onLogout } from '@/core/session/onLogout';

/** The ids of cards that were ordered as physical ones. The API may still return them as virtual for a while. */
const orderedCardsAtom = atom<readonly string[]>([]);
onLogout(() => store.set(orderedCardsAtom, []));

export const useOrderedCards = () => useAtom(orderedCardsAtom);
