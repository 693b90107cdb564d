import { useAtomValue } from 'jotai';
import { keyValueStore } from '@/core/platform/storage';
import { atomWithPersistence } from '@/core/state/atomWithPersistence';

/** Who is logged in. Empty until it is known after login. */
export type AccountState = { accountId: string; accountNumber: string };

export const defaultAccountState: AccountState = { accountId: '', accountNumber: '' };

export const accountAtom = atomWithPersistence(
  'account',
  defaultAccountState,
  keyValueStore('auth-store', { encrypted: true }),
);

export const useAccount = () => useAtomValue(accountAtom);
