import { atom, useAtom } from 'jotai';
import { store } from '@/core/state/store';
import { onLogout } from '@/core/session/onLogout';

/**
 * The rest of the countdown for a card's secrets. The next screen that shows one goes on from here. At 0 it starts
 * again.
 */
const secondsRemainingAtom = atom(0);
onLogout(() => store.set(secondsRemainingAtom, 0));

export const useSecondsRemaining = () => useAtom(secondsRemainingAtom);
