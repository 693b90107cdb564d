/*
 * Reads the app's state from React Native, and offers it as a value, a subscription and a hook.
 */
import { useSyncExternalStore } from 'react';
import { AppState as System } from 'react-native';
import type { AppState } from './types';

export type { AppState };

export const getAppState = (): AppState => {
  const state = System.currentState;
  // Any other state of the system, such as iOS's `unknown`, counts as inactive.
  return state === 'active' || state === 'background' ? state : 'inactive';
};

/** Calls the listener after each change. Returns the unsubscribe function. */
export function subscribeToAppState(listener: (state: AppState) => void) {
  const subscription = System.addEventListener('change', () => listener(getAppState()));
  return () => subscription.remove();
}

export const useAppState = () => useSyncExternalStore(subscribeToAppState, getAppState);
