/*
 * Tells the ledger how to get a wallet's balance and how to announce a payment that went through.
 * Reading and fetching use the same query, so a fetched balance is also the one that the next read
 * finds in the cache.
 */
import { defineLedger } from '@/core/actions';
import { client } from '@/core/graphql/client';
import { InfoAlert } from '@/components/dialogs';
import { formatPenceToPounds } from '@/components/formatters';
import { CashbackWithdrawFundsWalletDocument as query } from './withdraw/withdraw.generated';

export const walletLedger = defineLedger({
  name: 'wallets',
  // Gives undefined, not 0, when the cache doesn't hold the wallet.
  readBalance: (walletId) => client.readQuery({ query, variables: { walletId } })?.wallet?.balance.available,
  async fetchBalance(walletId) {
    const context = { withCastleToken: true };
    const options = { variables: { walletId }, fetchPolicy: 'network-only', context } as const;
    return (await client.query({ query, ...options })).data?.wallet?.balance.available;
  },
  // The sign of the change names the payment: -2,500 is announced as a withdrawal of 25 pounds,
  // with the minus removed.
  sayMade(change) {
    const payment = `${change > 0 ? 'top up' : 'withdrawal'} of ${formatPenceToPounds(Math.abs(change))}`;
    void InfoAlert(`Your last ${payment} was successful.`);
  },
});

/** Loads the wallet again on the open screens. They show the old balance meanwhile. */
export const refreshWallet = (walletId: string) =>
  void client
    .refetchQueries({
      // Writes no new values. INVALIDATE marks the fields as stale, and the active queries that
      // use them are fetched again.
      updateCache(cache) {
        cache.modify({
          id: cache.identify({ __typename: 'CbcWallet', id: walletId }),
          fields: { balance: (_, { INVALIDATE }) => INVALIDATE },
        });
        // Without an id, `modify` works on the root query, which holds the transaction lists.
        cache.modify({ fields: { cbcListGroupedTransactions: (_, { INVALIDATE }) => INVALIDATE } });
      },
    })
    // The screens show failures themselves.
    .catch(() => {});
