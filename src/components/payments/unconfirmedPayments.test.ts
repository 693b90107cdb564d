import { store } from '@/core/state/store';
import { accountAtom } from '@/core/session/state/account';
import { unconfirmedPayments } from './unconfirmedPayments';

const payAs = (accountId: string) => store.set(accountAtom, { accountId, accountNumber: '' });

test('a payment of somebody else on the same phone doesn’t answer for one that wasn’t confirmed', () => {
  const { isLastUnconfirmed, setUnconfirmed } = unconfirmedPayments('test');
  payAs('alex');
  setUnconfirmed(true);
  payAs('nia');
  expect(isLastUnconfirmed()).toBe(false);
  setUnconfirmed(true);
  setUnconfirmed(false);
  expect(isLastUnconfirmed()).toBe(false);
  payAs('');
  expect(isLastUnconfirmed()).toBe(false);
  payAs('alex');
  expect(isLastUnconfirmed()).toBe(true);
  setUnconfirmed(false);
  expect(isLastUnconfirmed()).toBe(false);
});
