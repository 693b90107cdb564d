/*
 * Checks that monthly cashback follows the UK calendar, at a moment when the UK is already in July
 * but UTC is still in June.
 */
import { createWorld } from '../core/world';
import { cashbackResolvers } from './resolvers';

test('a month of cashback begins at midnight in the UK', () => {
  const world = createWorld('2027-06-30T23:30:00Z');
  const payment = (at: string, cashbackAmount: number) => ({
    at: new Date(at),
    cashbackAmount,
    status: 'SETTLED',
  });
  // In UK summer time these are 00:10 on 1 July, which counts, and 23:50 on 30 June, which does
  // not.
  const transactions = [payment('2027-06-30T23:10:00Z', 45), payment('2027-06-30T22:50:00Z', 30)];
  expect(cashbackResolvers.CbcWallet!.monthlyCashback!({ transactions }, {}, { world } as never)).toBe(45);
});
