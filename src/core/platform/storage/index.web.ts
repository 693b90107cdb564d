import type { KeyValueStore, StoreOptions } from './types';

export type { KeyValueStore, StoreOptions };

const stores = new Map<string, KeyValueStore>();

/** In the browser a store is a prefix in the page's local storage. It isn't encrypted. */
export function keyValueStore(id = 'default', _options: StoreOptions = {}): KeyValueStore {
  const existing = stores.get(id);
  if (existing) return existing;
  const prefix = `${id}/`;
  const store: KeyValueStore = {
    read: (key) => localStorage.getItem(prefix + key) ?? undefined,
    write: (key, value) => localStorage.setItem(prefix + key, value),
    delete: (key) => localStorage.removeItem(prefix + key),
    clear() {
      for (const key of Object.keys(localStorage)) if (key.startsWith(prefix)) localStorage.removeItem(key);
    },
  };
  stores.set(id, store);
  return store;
}
