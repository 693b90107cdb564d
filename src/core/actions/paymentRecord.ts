import { now } from '@/core/platform/clock';
import { keyValueStore } from '@/core/platform/storage';
import { accountAtom } from '@/core/session/state/account';
import { atomWithPersistence } from '@/core/state/atomWithPersistence';
import { store } from '@/core/state/store';

/** Milliseconds until balances and bank statements show every payment, so that the customer can see for themselves. */
const TIME_TO_SHOW = 24 * 3_600_000;

/**
 * Remembers payments of one kind whose outcome is unknown. The record outlives a restart and a log-out, since the money
 * may have moved. Each customer of a phone has entries of their own.
 */
export function paymentRecord(storageKey: string) {
  // One "account/payment/time" each, with spaces between them. Earlier versions of the app stored the account alone.
  const entriesAtom = atomWithPersistence(storageKey, '', keyValueStore('auth-store', { encrypted: true }));
  const isRecent = (entry: string) => now() - Number(entry.split('/')[2] ?? now()) < TIME_TO_SHOW;
  const read = () => store.get(entriesAtom).split(' ').filter(Boolean).filter(isRecent);
  const write = (entries: string[]) => store.set(entriesAtom, entries.join(' '));
  const isOf = (accountId: string) => (entry: string) => entry.split('/')[0] === accountId;

  return {
    isLastUnconfirmed: () => read().some(isOf(store.get(accountAtom).accountId)),
    /**
     * Notes a payment before its request is sent. Returns the function that notes its outcome, also after a log-out.
     * Once a payment has succeeded, earlier ones no longer count. Once it has failed, they do.
     */
    begin(payment: string) {
      const { accountId } = store.get(accountAtom);
      const entry = `${accountId}/${payment}/`;
      const others = () => read().filter((other) => !other.startsWith(entry));
      write([...others(), entry + now()]);
      return (isPaid: boolean) => write(others().filter((other) => !(isPaid && isOf(accountId)(other))));
    },
  };
}

export type PaymentRecord = ReturnType<typeof paymentRecord>;
