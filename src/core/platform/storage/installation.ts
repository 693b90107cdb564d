import { AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY, getItem, setItem } from 'expo-secure-store';
import { Platform } from 'react-native';
import record from '@/core/record.json';

const ENTRY = 'storage';
const LETTERS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789-_';
const NAME_LENGTH = 8;
/** The longest key that the stores accept. */
const KEY_LENGTH = 32;

const options = {
  // The wallet extension may run while the phone is locked.
  keychainAccessible: AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
  // The app group in `app.config.ts`, which the wallet extension shares.
  accessGroup: `group.${record.bundleId}`,
};

function findEntry() {
  try {
    return getItem(ENTRY, options);
  } catch (error) {
    // On an iPhone that hasn't been unlocked since its start, the entry can be read later. On Android an unreadable
    // entry is lost.
    if (Platform.OS === 'ios') throw error;
    return null;
  }
}

function makeEntry() {
  const bytes = crypto.getRandomValues(new Uint8Array(NAME_LENGTH + KEY_LENGTH));
  const entry = Array.from(bytes, (byte) => LETTERS[byte % LETTERS.length]).join('');
  setItem(ENTRY, entry, options);
  return entry;
}

/**
 * The random key of this installation's stores, made at the first start. It stays in the phone's keychain and never
 * leaves the phone. `name` is part of the stores' names, so that a store with a lost key isn't opened.
 */
export function getInstallation() {
  const entry = findEntry() ?? makeEntry();
  return { name: entry.slice(0, NAME_LENGTH), key: entry.slice(NAME_LENGTH) };
}
