/*
 * Presents the session as one object, though it lives in two places: tokens and the count of
 * failed unlocks are stored encrypted, while four flags stay in memory. Reading `authStateAtom`
 * joins the two, and writing splits the given fields between them. The atoms for single fields go
 * through it as well, so the merging happens in one place. The defaults depend on the app lock's
 * setting, which has to be up to date before they are computed.
 */
import { atom, useAtom, useAtomValue } from 'jotai';
import { keyValueStore } from '@/core/platform/storage';
import { atomWithPersistence } from '@/core/state/atomWithPersistence';
import { store } from '@/core/state/store';
import { secureAccessAtom } from './appPreferences';

export type AuthState = {
  accessToken: string;
  refreshToken: string;
  isLoggedIn: boolean;
  /** Failed unlock prompts on the lock screen since the last success. */
  biometricsFailedCount: number;
  isRefreshingTokens: boolean;
  isBiometricsRequired: boolean;
  isBiometricsPromptActive: boolean;
  isBiometricsManualTrigger: boolean;
};

/**
 * A function, because the lock setting can change during a run. An `enabled` of null, before the
 * customer has chosen, gives false.
 */
export const getDefaultAuthState = (): AuthState => ({
  accessToken: '',
  refreshToken: '',
  isLoggedIn: false,
  isRefreshingTokens: false,
  biometricsFailedCount: 0,
  isBiometricsPromptActive: false,
  isBiometricsManualTrigger: false,
  isBiometricsRequired: store.get(secureAccessAtom).enabled ?? false,
});

/**
 * Computed once, at module load. This locks the app at a start: with `enabled` stored as true,
 * `isBiometricsRequired` begins as true.
 */
export const defaultAuthState = getDefaultAuthState();

const storedAuthAtom = atomWithPersistence<AuthState>(
  'authState',
  defaultAuthState,
  keyValueStore('auth-store', { encrypted: true }),
);

export const isRefreshingTokensAtom = atom(defaultAuthState.isRefreshingTokens);
export const isBiometricsRequiredAtom = atom(defaultAuthState.isBiometricsRequired);
export const isBiometricsPromptActiveAtom = atom(defaultAuthState.isBiometricsPromptActive);
export const isBiometricsManualTriggerAtom = atom(defaultAuthState.isBiometricsManualTrigger);

/** These four aren't stored: they start anew with each run of the app. */
const flagAtoms = {
  isBiometricsPromptActive: isBiometricsPromptActiveAtom,
  isBiometricsRequired: isBiometricsRequiredAtom,
  isBiometricsManualTrigger: isBiometricsManualTriggerAtom,
  isRefreshingTokens: isRefreshingTokensAtom,
} as const;
type Flag = keyof typeof flagAtoms;
const flags = Object.keys(flagAtoms) as Flag[];

export const authStateAtom = atom(
  (get): AuthState => {
    const stored = get(storedAuthAtom);
    // The flags come after `stored`, so they win over values of the same name in the entry.
    // `isLoggedIn` is derived from the access token alone, and writing it doesn't change what is
    // read.
    return {
      ...stored,
      isBiometricsPromptActive: get(isBiometricsPromptActiveAtom),
      isBiometricsRequired: get(isBiometricsRequiredAtom),
      isBiometricsManualTrigger: get(isBiometricsManualTriggerAtom),
      isRefreshingTokens: get(isRefreshingTokensAtom),
      isLoggedIn: stored.accessToken !== '',
    };
  },
  (_get, set, fields: Partial<AuthState>) => {
    // A copy, since the loop deletes from it and the caller's object must stay whole.
    const kept = { ...fields };
    for (const flag of flags) {
      const value = kept[flag];
      // Undefined means that the flag keeps its value, while false is written. The flag is deleted
      // either way, to stay out of storage.
      if (value !== undefined) set(flagAtoms[flag], value);
      delete kept[flag];
    }
    // Merges into the current entry: writing only `accessToken` leaves `refreshToken` and the
    // failed count as they were.
    set(storedAuthAtom, (current) => ({ ...current, ...kept }));
  },
);

/**
 * Gives a plain value, so its subscribers aren't told when only other parts of the auth state
 * change.
 */
const fieldAtom = <Field extends 'accessToken' | 'refreshToken' | 'biometricsFailedCount'>(field: Field) =>
  atom(
    (get) => get(authStateAtom)[field],
    (_get, set, value: AuthState[Field]) => set(authStateAtom, { [field]: value }),
  );

export const accessTokenAtom = fieldAtom('accessToken');
export const refreshTokenAtom = fieldAtom('refreshToken');
export const biometricsFailedCountAtom = fieldAtom('biometricsFailedCount');

/** Whether both tokens are there. All checks for a session use this. */
export const isLoggedInAtom = atom((get) => get(accessTokenAtom) !== '' && get(refreshTokenAtom) !== '');

export const useAuthState = () => useAtom(authStateAtom);
export const useAccessToken = () => useAtomValue(accessTokenAtom);
export const useRefreshToken = () => useAtomValue(refreshTokenAtom);
export const useIsRefreshingTokens = () => useAtomValue(isRefreshingTokensAtom);
