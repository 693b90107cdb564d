import { keyValueStore } from '@/app/platform/storage';
import { atomWithPersistence } from '@/app/state/atomWithPersistence';
import { store } from '@/app/state/store';
import { accountAtom } from '@/auth/session/state/account';

/**
 * Remembers the account whose last payment of a kind has begun and not been heard of since. It outlives the app and the
 * session, since the money may have moved all the same.
 */
export function unconfirmedPayments(key: string) {
  const payerAtom = atomWithPersistence(key, '', keyValueStore('auth-store', { encrypted: true }));
  return {
    isLastUnconfirmed() {
      const { accountId } = store.get(accountAtom);
      return accountId !== '' && store.get(payerAtom) === accountId;
    },
    setUnconfirmed: (isUnconfirmed: boolean) =>
      store.set(payerAtom, isUnconfirmed ? store.get(accountAtom).accountId : ''),
  };
}
