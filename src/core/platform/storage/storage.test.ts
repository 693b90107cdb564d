/*
 * Tests the encrypted stores over several starts of the app. `disk` and `mockKeychain` stand for
 * what the phone keeps, and each `start` loads the storage module anew, so a value can reach the
 * next start only through them. The tests change the keychain's flags between starts and then
 * check which entries are still readable.
 */
import { buildSettings } from '@/core/buildSettings';
import type * as Storage from './index.ts';

type Store = Map<string, string>;
type Opening = { id: string; encryptionKey?: string };

/** The phone's disk and keychain, which survive a restart of the app. */
const disk = new Map<string, { key?: string; entries: Store }>();
const mockKeychain = {
  entry: null as string | null,
  isLocked: false,
  isBroken: false,
  options: {} as object,
};

const mockOpen = ({ id, encryptionKey }: Opening) => {
  // The first opening fixes the file's key. A later opening with another key throws, so a test
  // also fails if a store is opened with the wrong key.
  const file = disk.get(id) ?? { key: encryptionKey, entries: new Map() };
  disk.set(id, file);
  if (file.key !== encryptionKey) throw new Error(`${id} was opened with a key that isn't its own`);
  const { entries } = file;
  return {
    getString: (key: string) => entries.get(key),
    set: (key: string, value: string) => void entries.set(key, value),
    remove: (key: string) => entries.delete(key),
    contains: (key: string) => entries.has(key),
    getAllKeys: () => [...entries.keys()],
    clearAll: () => entries.clear(),
  };
};

const mockPlatform = { OS: 'ios' };
jest.mock('react-native-web/dist/exports/Platform', () => ({ __esModule: true, default: mockPlatform }));
jest.mock('react-native-mmkv', () => ({ createMMKV: (opening: Opening) => mockOpen(opening) }));
jest.mock('expo-secure-store', () => {
  // A locked keychain refuses both reading and writing, whereas `isBroken` affects reading alone.
  // An entry can therefore be replaced while it is unreadable.
  const whenUnlocked = <Answer>(answer: () => Answer) => {
    if (mockKeychain.isLocked) throw new Error('User interaction is not allowed');
    return answer();
  };
  return {
    AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY: 'this phone only',
    getItem: () =>
      whenUnlocked(() => {
        if (mockKeychain.isBroken) throw new Error('Could not decrypt the value');
        return mockKeychain.entry;
      }),
    setItem: (_: string, entry: string, options: object) =>
      whenUnlocked(() => Object.assign(mockKeychain, { entry, options })),
  };
});

/** Starts the app again and opens its encrypted store. */
function start(os = 'ios') {
  mockPlatform.OS = os;
  let storage: typeof Storage;
  // A fresh module has an empty `stores` map and no remembered installation, so the key is read
  // from the keychain again.
  jest.isolateModules(() => {
    storage = jest.requireActual<typeof Storage>('./index.ts');
  });
  return storage!.keyValueStore('auth-store', { encrypted: true });
}
const keysOf = () => [...disk.values()].map(({ key }) => key);

beforeEach(() => {
  disk.clear();
  Object.assign(mockKeychain, { entry: null, isLocked: false, isBroken: false });
});

test('Each installation has a random key, which stays on its phone', () => {
  start().write('authState', 'session');
  expect(start().read('authState')).toBe('session');
  expect(mockKeychain.options).toEqual({
    keychainAccessible: 'this phone only',
    accessGroup: 'group.example.qv.app',
  });
  // The installation's own file is opened before the older one, so it comes first in `disk`, and
  // `first` is the random key.
  const [first] = keysOf();
  expect(first).toMatch(/^[\w-]{32}$/);

  disk.clear();
  mockKeychain.entry = null;
  start();
  expect(keysOf()).not.toContain(first);
});

test('Entries of an older app version are taken over once', () => {
  // The older file has the plain id, without the installation's name, and the same shortened key
  // that `takeOver` uses.
  const older = mockOpen({ id: 'auth-store', encryptionKey: buildSettings.olderStorageKey.slice(0, 32) });
  older.set('authState', 'session');
  start();
  expect(older.getAllKeys()).toEqual([]);
  expect(start().read('authState')).toBe('session');

  // The new store already holds the marker of a finished takeover, so what is written to the older
  // file now is ignored.
  older.set('authState', 'forged');
  expect(start().read('authState')).toBe('session');
});

test('A copy of the stores on another phone contains no session', () => {
  start().write('authState', 'session');
  // The files stay but the keychain entry is gone. The next start makes a new name and key, and so
  // opens a different, empty file.
  mockKeychain.entry = null;
  const store = start();
  expect(store.read('authState')).toBeUndefined();
  store.write('authState', 'new session');
  expect(start().read('authState')).toBe('new session');
});

test('While the keychain is locked nobody is logged in, and no entry is lost', () => {
  jest.spyOn(console, 'warn').mockReturnValue();
  start().write('authState', 'session');
  mockKeychain.isLocked = true;
  const store = start();
  expect(store.read('authState')).toBeUndefined();
  // This goes to the store in memory, as the encrypted one couldn't be opened. The entry on the
  // disk is untouched and is found again after unlocking.
  store.write('authState', 'for this run');
  expect(store.read('authState')).toBe('for this run');
  mockKeychain.isLocked = false;
  expect(start().read('authState')).toBe('session');
});

test('On Android, an unreadable key is replaced, and the next login is stored with the new one', () => {
  jest.spyOn(console, 'warn').mockReturnValue();
  start('android').write('authState', 'session');
  mockKeychain.isBroken = true;
  // The failed read counts as a missing entry on Android, so a new name and key are saved at once.
  const store = start('android');
  expect(store.read('authState')).toBeUndefined();
  store.write('authState', 'new session');
  mockKeychain.isBroken = false;
  expect(start('android').read('authState')).toBe('new session');

  // On an iPhone the key may become readable again, so it is kept.
  mockKeychain.isBroken = true;
  // On iOS the read error is passed on before a new entry is made, so the keychain keeps the key
  // that opens "new session".
  start('ios');
  mockKeychain.isBroken = false;
  expect(start('ios').read('authState')).toBe('new session');
});
