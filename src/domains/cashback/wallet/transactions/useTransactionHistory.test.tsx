/*
 * Runs the history hook against the sandbox with 150 transactions, which make a page of 100 and
 * one of 50. Two more pages are requested in a row, so the second request starts from what the
 * cache holds and not from what was rendered. Whether that last request comes back empty or fails,
 * all 150 must show, but only an empty answer may mark the history as complete.
 */
import { act, renderHook, waitFor } from '@testing-library/react';
import { cardAccount } from '@sandbox/cashback/data';
import { testApp } from '@tests/support/app';
import { FlagDomainContext } from '@/app/flags/FlagDomain';
import { countTransactions } from './transactionRules';
import { useTransactionHistory } from './useTransactionHistory';

const app = testApp();

test.each([
  { next: 'is empty', fails: false },
  { next: 'fails', fails: true },
])('a page shows although the next one, asked for before it was drawn, $next', async ({ fails }) => {
  await app.open({ customer: 'Edith' });
  const edith = app.sandbox.world.customers.find(({ firstName }) => firstName === 'Edith')!;
  const wallet = cardAccount(app.sandbox.world, edith).wallets[0]!;
  // Two pages.
  wallet.transactions.length = 150;
  const { result } = renderHook(() => useTransactionHistory(wallet.id), {
    wrapper: ({ children }) => <FlagDomainContext value="logged-in">{children}</FlagDomainContext>,
  });
  const shown = () => countTransactions(result.current.days);
  await waitFor(() => expect(shown()).toBe(100));

  // The proof that goes with each request takes its time, as on a real network.
  app.sandbox.faults.add({ path: '/fraud/tokens', kind: 'slow', ms: 20 });
  if (fails) {
    // Lets the page from offset 100 through and fails the request from offset 150, once, so that
    // the attempt at the end of the test can succeed.
    app.sandbox.faults.add({ operation: 'CbcListGroupedTransactions', kind: 'error', after: 1, times: 1 });
  }
  await act(async () => {
    await result.current.paginate();
    await result.current.paginate();
  });
  await waitFor(() => expect(shown()).toBe(150));
  // A failure proves nothing about the end, so the history stays open for another attempt.
  expect(result.current.hasAllTransactions).toBe(!fails);

  // After the failure this asks again from offset 150, gets nothing new and ends the history. In
  // the other case it has already ended, and the call changes nothing.
  await act(() => result.current.paginate());
  expect(result.current.hasAllTransactions).toBe(true);
});
