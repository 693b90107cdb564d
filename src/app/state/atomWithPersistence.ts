import { atom, type WritableAtom } from 'jotai/vanilla';
import { keyValueStore, type KeyValueStore } from '@/app/platform/storage';

export type SetStateAction<T> = T | ((current: T) => T);

function readEntry<T>(storage: KeyValueStore, key: string, initialValue: T): T {
  const entry = storage.read(key);
  if (!entry) return initialValue;
  try {
    // Entries are encoded twice, as every version of the app has written them.
    return JSON.parse(JSON.parse(entry)) as T;
  } catch {
    return initialValue;
  }
}

/** An atom whose value outlives the app: read from the store once, written at every change. */
export function atomWithPersistence<T>(
  key: string,
  initialValue: T,
  storage: KeyValueStore = keyValueStore(),
): WritableAtom<T, [SetStateAction<T>], void> {
  const valueAtom = atom(readEntry(storage, key, initialValue));
  return atom(
    (get) => get(valueAtom),
    (get, set, action: SetStateAction<T>) => {
      const value = typeof action === 'function' ? (action as (current: T) => T)(get(valueAtom)) : action;
      set(valueAtom, () => value);
      storage.write(key, JSON.stringify(JSON.stringify(value)));
    },
  );
}
