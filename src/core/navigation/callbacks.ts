import { useMemo } from 'react';
import { onLogout } from '@/core/session/onLogout';
import { useNavigation } from './useNavigation';

type Callback = () => void;

/** The group of an id: its name up to the first dash. */
const nameFromID = (id = '') => id.split('-', 1)[0]!;

const callbacks = new Map<string, Callback>();
onLogout(() => callbacks.clear());

/**
 * Callbacks that one screen stores for the next. Route parameters carry only their ids, so that they stay plain
 * values.
 */
export const Callbacks = {
  store(name: string, callback: Callback) {
    const id = `${name}-${Math.random()}`;
    callbacks.set(id, callback);
    return id;
  },
  /** Returns a function that calls the callback stored now, once, and removes its group. */
  execute(id: string): Callback {
    const callback = callbacks.get(id);
    return () => {
      callback?.();
      Callbacks.removeAll(nameFromID(id));
    };
  },
  removeAll(name: string) {
    for (const id of callbacks.keys()) if (nameFromID(id) === name) callbacks.delete(id);
  },
};

export const useCallbackExecute = (id = '') => useMemo(() => Callbacks.execute(id), [id]);

/**
 * Asks the customer something on another screen. `open` gets the id of a callback, which the other screen calls once
 * the customer has answered. Resolves to false if they come back without an answer.
 */
export function useAskScreen(name: string) {
  const { addListener } = useNavigation();
  return (open: (onAnswered: string) => void) =>
    new Promise<boolean>((resolve) => {
      const end = (isAnswered: boolean) => {
        stopListening();
        resolve(isAnswered);
      };
      const stopListening = addListener('focus', () => end(false));
      open(Callbacks.store(name, () => end(true)));
    });
}
