import { defineLedger } from '@/core/actions';
import { client } from '@/core/graphql/client';
import { InfoAlert } from '@/components/dialogs';
import { formatPenceToPounds } from '@/components/formatters';
import { CashbackWithdrawFundsWalletDocument as query } from './withdraw/withdraw.generated';

/** For customers who don't know yet that their last top-up or withdrawal was made. It changes the balance by these pence. */
export const sayLastSucceeded = (change: number) =>
  void InfoAlert(
    `Your last ${change > 0 ? 'top up' : 'withdrawal'} of ${formatPenceToPounds(Math.abs(change))} was successful.`,
  );

export const walletLedger = defineLedger({
  name: 'wallets',
  readBalance: (walletId) => client.readQuery({ query, variables: { walletId } })?.wallet?.balance.available,
  async fetchBalance(walletId) {
    const context = { withCastleToken: true };
    const options = { variables: { walletId }, fetchPolicy: 'network-only', context } as const;
    return (await client.query({ query, ...options })).data?.wallet?.balance.available;
  },
  sayMade: sayLastSucceeded,
});

/** Loads the wallet again on the open screens. They show the old balance meanwhile. */
export const refreshWallet = (walletId: string) =>
  void client
    .refetchQueries({
      updateCache(cache) {
        cache.modify({
          id: cache.identify({ __typename: 'CbcWallet', id: walletId }),
          fields: { balance: (_, { INVALIDATE }) => INVALIDATE },
        });
        cache.modify({ fields: { cbcListGroupedTransactions: (_, { INVALIDATE }) => INVALIDATE } });
      },
    })
    // The screens show failures themselves.
    .catch(() => {});
