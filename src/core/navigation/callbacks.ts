import { useMemo } from 'react';
import { onLogout } from '@/core/session/onLogout';

type Callback = () => void;

/** The group of an id: its name up to the first dash. */
export const nameFromID = (id = '') => id.split('-', 1)[0]!;

const callbacks = new Map<string, Callback>();
onLogout(() => callbacks.clear());

/**
 * Functions that one screen leaves for the next. Route parameters carry the id, so that they stay plain values.
 */
export const Callbacks = {
  store(name: string, callback: Callback) {
    const id = `${name}-${Math.random()}`;
    callbacks.set(id, callback);
    return id;
  },
  /** A function that calls what is stored now, once, and clears its group. */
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

/** Leaves the function of this very render, and gives its id. */
export const useCallbackStore = (name: string, callback: Callback) => Callbacks.store(name, callback);

export const useCallbackExecute = (id = '') => useMemo(() => Callbacks.execute(id), [id]);
