import { atom } from 'jotai/vanilla';
import { store } from '@/core/state/store';
import { onLogout } from '@/core/session/onLogout';

export type ToastRequest = {
  text: string;
  type?: 'info' | 'success' | 'error';
  /** Milliseconds until the toast closes by itself. */
  timeout?: number;
};

/** The toasts on the screen, the oldest first. */
export const toastQueueAtom = atom<readonly (ToastRequest & { id: string })[]>([]);

/** The height of the tab bar while it is in front, and otherwise 0. Toasts lie above it. */
export const tabBarHeightAtom = atom(0);

/** Shows a toast. Three are shown at a time: if there are more, the oldest one closes. */
export const addToast = (request: ToastRequest) =>
  store.set(toastQueueAtom, (shown) => [...shown.slice(-2), { ...request, id: `${Math.random()}` }]);

onLogout(() => store.set(toastQueueAtom, []));
