import { atom } from 'jotai/vanilla';
import { store } from '@/core/state/store';
import { onLogout } from '@/core/session/onLogout';

/** The number of a change that failed, so that it needn't be typed again. */
export const unsavedMobileAtom = atom('');

onLogout(() => store.set(unsavedMobileAtom, ''));
