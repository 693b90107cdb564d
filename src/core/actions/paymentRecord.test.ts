/*
 * Checks that unconfirmed payments are kept apart by account, and what makes them stop counting: a
 * later success, or enough time. Each test uses a storage key of its own, so entries that one
 * leaves behind can't answer for another. The customer changes by setting the account atom.
 */
import { keyValueStore } from '@/core/platform/storage';
import { accountAtom } from '@/core/session/state/account';
import { store } from '@/core/state/store';
import { paymentRecord } from './paymentRecord';

const payAs = (accountId: string) => store.set(accountAtom, { accountId, accountNumber: '' });

test('a confirmed payment of one account doesn’t clear another account’s unconfirmed one', () => {
  const { isLastUnconfirmed, begin } = paymentRecord('test');
  payAs('alex');
  const settle = begin('first');
  payAs('nia');
  expect(isLastUnconfirmed()).toBe(false);
  const settleNia = begin('second');
  expect(isLastUnconfirmed()).toBe(true);
  // Clears only the entries of `nia`. The one of `alex` stays in the same stored text and counts
  // again after the switch back.
  settleNia(true);
  expect(isLastUnconfirmed()).toBe(false);
  payAs('');
  expect(isLastUnconfirmed()).toBe(false);
  payAs('alex');
  expect(isLastUnconfirmed()).toBe(true);
  settle(true);
  expect(isLastUnconfirmed()).toBe(false);
});

test('an unconfirmed payment counts after another has failed, but not once another has succeeded', () => {
  const { isLastUnconfirmed, begin } = paymentRecord('several');
  payAs('alex');
  begin('first');
  begin('second')(false);
  expect(isLastUnconfirmed()).toBe(true);
  begin('third')(true);
  expect(isLastUnconfirmed()).toBe(false);
});

test('an unconfirmed payment no longer counts when the customer’s balance shows it', () => {
  const { isLastUnconfirmed, begin } = paymentRecord('old');
  payAs('alex');
  begin('first');
  // 25 hours on is one more than the 24 for which an entry counts, so reading filters it out.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 25 * 3_600_000);
  expect(isLastUnconfirmed()).toBe(false);
  clock.mockRestore();
});

test('an entry of an earlier app version counts', () => {
  keyValueStore('auth-store', { encrypted: true }).write(
    'earlier',
    JSON.stringify(JSON.stringify('nia alex')),
  );
  payAs('alex');
  expect(paymentRecord('earlier').isLastUnconfirmed()).toBe(true);
});
