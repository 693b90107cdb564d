import { createMMKV, type MMKV } from 'react-native-mmkv';
import { buildSettings } from '@/core/buildSettings';
import { getInstallation } from './installation';
import type { KeyValueStore, StoreOptions } from './types';

export type { KeyValueStore, StoreOptions };

type Mode = 'single-process' | 'multi-process';

const TAKEN_OVER = 'hasOlderEntries';

const stores = new Map<string, KeyValueStore>();
let installation: ReturnType<typeof getInstallation> | undefined;

/** Moves the entries of earlier app versions, which used one key on all phones, into the new store. Runs once. */
function takeOver(id: string, mode: Mode, store: MMKV) {
  const encryptionKey = buildSettings.olderStorageKey.slice(0, 32);
  const older = createMMKV({ id, mode, encryptionKey, encryptionType: 'AES-256' });
  for (const key of older.getAllKeys()) {
    const value = older.getString(key);
    if (value !== undefined) store.set(key, value);
  }
  older.clearAll();
  store.set(TAKEN_OVER, 'true');
}

function openEncrypted(id: string, mode: Mode) {
  installation ??= getInstallation();
  const { name, key } = installation;
  const store = createMMKV({ id: `${id}-${name}`, mode, encryptionKey: key, encryptionType: 'AES-256' });
  if (!store.contains(TAKEN_OVER)) takeOver(id, mode, store);
  return store;
}

const storeOn = (mmkv: MMKV): KeyValueStore => ({
  read: (key) => mmkv.getString(key),
  write: (key, value) => mmkv.set(key, value),
  delete: (key) => void mmkv.remove(key),
  clear: () => mmkv.clearAll(),
});

/** A store that is lost when the app ends. */
function storeInMemory(): KeyValueStore {
  const entries = new Map<string, string>();
  return {
    read: (key) => entries.get(key),
    write: (key, value) => void entries.set(key, value),
    delete: (key) => void entries.delete(key),
    clear: () => entries.clear(),
  };
}

function open(id: string, { encrypted = false, shared = false }: StoreOptions) {
  const mode = shared ? 'multi-process' : 'single-process';
  if (!encrypted) return storeOn(createMMKV({ id, mode }));
  try {
    return storeOn(openEncrypted(id, mode));
  } catch (error) {
    // Without the key nobody is logged in. The entries on the disk stay for a start that has the key.
    console.warn('The phone gave no key for the encrypted stores', error);
    return storeInMemory();
  }
}

export function keyValueStore(id = 'default', options: StoreOptions = {}): KeyValueStore {
  const store = stores.get(id) ?? open(id, options);
  stores.set(id, store);
  return store;
}
