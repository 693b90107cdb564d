/*
 * Hands out key-value stores by id, each a thin wrapper around an MMKV instance that is created at
 * the first request and kept in a map.
 */
import { createMMKV } from 'react-native-mmkv';
import { settings } from '@/app/settings';
import type { KeyValueStore, StoreOptions } from './types';

export type { KeyValueStore, StoreOptions };

const stores = new Map<string, KeyValueStore>();

export function keyValueStore(
  id = 'default',
  { encrypted = false, shared = false }: StoreOptions = {},
): KeyValueStore {
  // The first call for an id settles its options. A later one that asks for encryption gets the
  // existing store as it is.
  const existing = stores.get(id);
  if (existing) return existing;
  const mmkv = createMMKV({
    id,
    mode: shared ? 'multi-process' : 'single-process',
    // The library takes 32 bytes of key; the setting is longer.
    ...(encrypted && { encryptionKey: settings.storageKey.slice(0, 32), encryptionType: 'AES-256' }),
  });
  const store: KeyValueStore = {
    read: (key) => mmkv.getString(key),
    write: (key, value) => mmkv.set(key, value),
    delete: (key) => void mmkv.remove(key),
    clear: () => mmkv.clearAll(),
  };
  stores.set(id, store);
  return store;
}
