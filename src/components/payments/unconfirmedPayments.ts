import { keyValueStore } from '@/core/platform/storage';
import { atomWithPersistence } from '@/core/state/atomWithPersistence';
import { store } from '@/core/state/store';
import { accountAtom } from '@/core/session/state/account';

/**
 * Remembers the accounts whose last payment of a kind has begun and has no known outcome. Restarts and log-outs don't
 * clear it, since the money may have moved all the same.
 */
export function unconfirmedPayments(key: string) {
  /** Account ids, separated by spaces. */
  const payersAtom = atomWithPersistence(key, '', keyValueStore('auth-store', { encrypted: true }));
  const getPayers = () => store.get(payersAtom).split(' ').filter(Boolean);
  return {
    isLastUnconfirmed: () => getPayers().includes(store.get(accountAtom).accountId),
    setUnconfirmed(isUnconfirmed: boolean) {
      const { accountId } = store.get(accountAtom);
      const others = getPayers().filter((id) => id !== accountId);
      store.set(payersAtom, [...others, ...(isUnconfirmed ? [accountId] : [])].join(' '));
    },
  };
}
