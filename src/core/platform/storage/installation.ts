import { AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY, getItem, setItem } from 'expo-secure-store';
import { Platform } from 'react-native';
import record from '@/core/record.json';

const ENTRY = 'storage';
const LETTERS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789-_';
const NAME_LENGTH = 8;
/** What the stores take at most. */
const KEY_LENGTH = 32;

const options = {
  // The wallet extension may run while the phone is locked.
  keychainAccessible: AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
  // The app's group of `app.config.ts`, to which the extension belongs too.
  accessGroup: `group.${record.bundleId}`,
};

function findEntry() {
  try {
    return getItem(ENTRY, options);
  } catch (error) {
    // An iPhone that wasn't unlocked since its start keeps the entry for later. On Android such an entry is lost.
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
 * The key of this installation's stores, made by chance at the first start. It lies in the phone's keychain and never
 * leaves the phone. `name` goes with it: what was written with a lost key isn't even opened.
 */
export function getInstallation() {
  const entry = findEntry() ?? makeEntry();
  return { name: entry.slice(0, NAME_LENGTH), key: entry.slice(NAME_LENGTH) };
}
