/*
 * Checks that the unconfirmed mark belongs to one account, by switching the account in the shared
 * store between calls on a single `unconfirmedPayments` object.
 */
import { store } from '@/core/state/store';
import { accountAtom } from '@/core/session/state/account';
import { unconfirmedPayments } from './unconfirmedPayments';

const payAs = (accountId: string) => store.set(accountAtom, { accountId, accountNumber: '' });

test('a confirmed payment of one account doesn’t clear another account’s unconfirmed one', () => {
  const { isLastUnconfirmed, setUnconfirmed } = unconfirmedPayments('test');
  payAs('alex');
  setUnconfirmed(true);
  payAs('nia');
  expect(isLastUnconfirmed()).toBe(false);
  setUnconfirmed(true);
  setUnconfirmed(false);
  expect(isLastUnconfirmed()).toBe(false);
  // An empty account id never counts as a payer, because `getPayers` drops the empty parts of the
  // stored text.
  payAs('');
  expect(isLastUnconfirmed()).toBe(false);
  payAs('alex');
  expect(isLastUnconfirmed()).toBe(true);
  setUnconfirmed(false);
  expect(isLastUnconfirmed()).toBe(false);
});
