/*
 * Derives the app's state in a browser from the simulated phone and the page's visibility.
 */
import { useSyncExternalStore } from 'react';
import { phone } from '../phone-panel/phone';
import type { AppState } from './types';

export type { AppState };

export function getAppState(): AppState {
  // Comes first, so an app that is both away and interrupted is in the background.
  if (phone.state.isAway || document.hidden) return 'background';
  return phone.state.isInterrupted ? 'inactive' : 'active';
}

/** Calls the listener after each change. Returns the unsubscribe function. */
export function subscribeToAppState(listener: (state: AppState) => void) {
  let last = getAppState();
  const check = () => {
    const state = getAppState();
    // Two sources can report one state: if the page is hidden while `isAway` is set, the listener
    // isn't called again.
    if (state === last) return;
    last = state;
    listener(state);
  };
  const unwatch = phone.watch(check);
  document.addEventListener('visibilitychange', check);
  return () => {
    unwatch();
    document.removeEventListener('visibilitychange', check);
  };
}

export const useAppState = () => useSyncExternalStore(subscribeToAppState, getAppState);
