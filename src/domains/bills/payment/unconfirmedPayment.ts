import { keyValueStore } from '@/app/platform/storage';
import { store } from '@/app/state/store';
import { atomWithPersistence } from '@/app/state/atomWithPersistence';
import { accountAtom } from '@/auth/session/state/account';

/**
 * The account whose last payment has begun and not been heard of since. It outlives the app and the session, since the
 * money may have moved all the same.
 */
const unconfirmedPayerAtom = atomWithPersistence(
  'unconfirmedBillPayer',
  '',
  keyValueStore('auth-store', { encrypted: true }),
);

export const isLastPaymentUnconfirmed = () => {
  const { accountId } = store.get(accountAtom);
  return accountId !== '' && store.get(unconfirmedPayerAtom) === accountId;
};

export const setPaymentUnconfirmed = (isUnconfirmed: boolean) =>
  store.set(unconfirmedPayerAtom, isUnconfirmed ? store.get(accountAtom).accountId : '');
