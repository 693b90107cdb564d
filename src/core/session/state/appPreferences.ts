/*
 * Keeps the app lock's settings and the dark mode in `settings-store`, where they outlast a
 * restart. Screens use the atoms laid over the stored ones, and a write to the app lock may name
 * just some of its fields. A log-out puts the app lock back to its default, and the auth state
 * reads `enabled` to decide whether the app starts locked.
 */
import { atom, useAtom } from 'jotai';
import { keyValueStore } from '@/core/platform/storage';
import { atomWithPersistence } from '@/core/state/atomWithPersistence';

/**
 * These texts are what gets stored, so a changed one no longer matches the entries on phones.
 */
export const SecureAccessType = {
  FACE_ID: 'SECURE_ACCESS_TYPE/FACE_ID',
  TOUCH_ID: 'SECURE_ACCESS_TYPE/TOUCH_ID',
  FINGERPRINT: 'SECURE_ACCESS_TYPE/FINGERPRINT',
  PIN: 'SECURE_ACCESS_TYPE/PIN',
} as const;
export type SecureAccessType = (typeof SecureAccessType)[keyof typeof SecureAccessType];

export const DarkModeType = {
  ON: 'DARK_MODE/ON',
  OFF: 'DARK_MODE/OFF',
  SYSTEM: 'DARK_MODE/SYSTEM',
} as const;
export type DarkModeType = (typeof DarkModeType)[keyof typeof DarkModeType];

export enum MeterReadingReminderType {
  EVERY_MONTH = 1,
  EVERY_THREE_MONTHS = 3,
}

export type SecureAccessState = {
  /** The phone has a screen lock. */
  configured: boolean;
  /** Whether the app lock is on. Null until the customer has chosen. */
  enabled: boolean | null;
  type: SecureAccessType | null;
};

/**
 * `enabled` is null and not false, to tell "not chosen yet" from "off". The auth state treats both
 * as unlocked.
 */
export const defaultSecureAccessState: SecureAccessState = { configured: false, enabled: null, type: null };
export const defaultDarkModeState: DarkModeType = DarkModeType.SYSTEM;

const settingsStore = keyValueStore('settings-store');

export const secureAccessAtomWithStorage = atomWithPersistence(
  'secureAccess',
  defaultSecureAccessState,
  settingsStore,
);

export const secureAccessAtom = atom(
  (get) => get(secureAccessAtomWithStorage),
  (get, set, fields: Partial<SecureAccessState>) => {
    const current = get(secureAccessAtomWithStorage);
    const next = { ...current, ...fields };
    // `!==` is enough because the fields are plain values. Setting `{ configured: true, type: PIN
    // }` twice writes once: the second time both fields are equal.
    const isChange = (Object.keys(fields) as (keyof SecureAccessState)[]).some(
      (name) => next[name] !== current[name],
    );
    // The app reads the phone's lock at each start and return. Only a change may draw the screens again.
    if (isChange) set(secureAccessAtomWithStorage, next);
  },
);

export const darkModeAtomWithStorage = atomWithPersistence<DarkModeType>(
  'darkMode',
  defaultDarkModeState,
  settingsStore,
);

export const darkModeAtom = atom(
  (get) => get(darkModeAtomWithStorage),
  (_get, set, value: DarkModeType) => set(darkModeAtomWithStorage, value),
);

export const useSecureAccessState = () => useAtom(secureAccessAtom);
export const useDarkModeAtom = () => useAtom(darkModeAtom);
