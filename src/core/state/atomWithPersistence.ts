import { atom, type WritableAtom } from 'jotai/vanilla';
import { keyValueStore, type KeyValueStore } from '@/core/platform/storage';

export type SetStateAction<T> = T | ((current: T) => T);

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Takes the stored fields that have the expected type, and the default for the others. */
function fit(stored: unknown, expected: unknown): unknown {
  if (stored === undefined) return expected;
  // A default of null says nothing about the type, so any stored value is taken.
  if (expected === null) return stored;
  if (isRecord(expected) && isRecord(stored)) {
    const fields = Object.entries(expected).map(([name, value]) => [name, fit(stored[name], value)]);
    return { ...stored, ...Object.fromEntries(fields) };
  }
  const kindOf = (value: unknown) => (Array.isArray(value) ? 'list' : value === null ? 'none' : typeof value);
  return kindOf(stored) === kindOf(expected) ? stored : expected;
}

function readEntry<T>(storage: KeyValueStore, key: string, initialValue: T): T {
  const entry = storage.read(key);
  if (!entry) return initialValue;
  try {
    // Entries are JSON-encoded twice, like those of all earlier app versions.
    return fit(JSON.parse(JSON.parse(entry)), initialValue) as T;
  } catch {
    return initialValue;
  }
}

/** An atom whose value survives a restart: it is read from the store once, and written at each change. */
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
