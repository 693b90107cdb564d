import { atom, useAtom } from 'jotai';
import { store } from '@/core/state/store';
import { onLogout } from '@/core/session/onLogout';

/** What is left of the time for a card's secrets, for the next screen that shows one. At 0 it starts anew. */
const secondsRemainingAtom = atom(0);
onLogout(() => store.set(secondsRemainingAtom, 0));

export const useSecondsRemaining = () => useAtom(secondsRemainingAtom);
