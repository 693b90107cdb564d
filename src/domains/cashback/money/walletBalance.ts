import { client } from '@/core/graphql/client';
import { throwUnknownBalance } from '@/components/payments';
import { CashbackWithdrawFundsWalletDocument as query } from './withdraw/withdraw.generated';

/** The balance that the customer has seen last, in pence. */
export const readBalance = (walletId: string) =>
  client.readQuery({ query, variables: { walletId } })?.wallet?.balance.available ?? NaN;

/**
 * Whether the wallet's balance has changed by this amount, in pence. After a lost response it tells whether the money
 * has moved. Other payments in between make the answer "no", so that the outcome stays unknown.
 */
export async function hasBalanceChanged(walletId: string, before: number, change: number) {
  const { data } = await client
    .query({
      query,
      variables: { walletId },
      fetchPolicy: 'network-only',
      context: { withCastleToken: true },
    })
    .catch(throwUnknownBalance);
  return data?.wallet?.balance.available === before + change;
}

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
