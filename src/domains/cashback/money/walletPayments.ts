/*
 * Defines top-ups and withdrawals as two kinds of payment and offers a way to reload a wallet
 * after one.
 */
import { client } from '@/core/graphql/client';
import { RootNavigation } from '@/core/navigation';
import { definePayments } from '@/components/payments';
import { WalletRoutes } from '../wallet/routeNames';

/**
 * Shared by both kinds, so either one sends the customer to the wallet's details for proof.
 */
const transactions = {
  proof: 'transactions',
  // Called outside a component, where the navigation hook can't be used.
  openProof: (walletId: string) => RootNavigation.navigate(WalletRoutes.WalletDetails, { walletId }),
};

export const topUps = definePayments({ name: 'top-up', ...transactions });
export const withdrawals = definePayments({ name: 'withdrawal', ...transactions });

/** Loads the wallet again on the open screens. They show the old balance meanwhile. */
export const refreshWallet = (walletId: string) =>
  void client
    .refetchQueries({
      updateCache(cache) {
        // Limited to one wallet by its cache id; the balances of other wallets stay valid.
        cache.modify({
          id: cache.identify({ __typename: 'CbcWallet', id: walletId }),
          fields: { balance: (_, { INVALIDATE }) => INVALIDATE },
        });
        // Covers the lists stored under any arguments, and so those of other wallets too.
        cache.modify({ fields: { cbcListGroupedTransactions: (_, { INVALIDATE }) => INVALIDATE } });
      },
    })
    // The screens show failures themselves.
    .catch(() => {});
