import { useAtomValue } from 'jotai';
import { keyValueStore } from '@/core/platform/storage';
import { atomWithPersistence } from '@/core/state/atomWithPersistence';

/** The logged-in customer's account. The texts are empty until it is known, shortly after the login. */
export type AccountState = { accountId: string; accountNumber: string };

export const defaultAccountState: AccountState = { accountId: '', accountNumber: '' };

export const accountAtom = atomWithPersistence(
  'account',
  defaultAccountState,
  keyValueStore('auth-store', { encrypted: true }),
);

export const useAccount = () => useAtomValue(accountAtom);
