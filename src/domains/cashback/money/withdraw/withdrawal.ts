/*
 * Defines the action that sends a withdrawal and tidies up after it. The request runs inside
 * `withdrawals.send`, and `withdrawals` also tells the outcome when no screen has done so. The
 * wallet is refreshed after success and failure alike.
 */
import { captureException } from '@/core/crash';
import { confirmed, once } from '@/core/graphql/changes';
import { client } from '@/core/graphql/client';
import { defineAction } from '@/components/actions';
import type { RefundType } from '../types';
import { refreshWallet, withdrawals } from '../walletPayments';
import { CashbackWithdrawFundsExecuteRefundDocument } from './withdraw.generated';

export type Withdrawal = {
  walletId: string;
  amountInPence: number;
  refunds: readonly RefundType[];
};

/** Returns money to the cards and bank accounts from which it came. Its subject is the wallet's id. */
export const withdrawal = defineAction({
  send: ({ walletId, amountInPence, refunds }: Withdrawal, { key }) =>
    withdrawals.send(walletId, amountInPence, async () => {
      // Only the id and amount of each refund are sent; the card and bank details stay behind.
      const parts = refunds.map((refund) => ({
        topupId: refund.topupId,
        amountInPence: refund.amountInPence,
      }));
      const { data } = await client.mutate({
        mutation: CashbackWithdrawFundsExecuteRefundDocument,
        variables: { input: { walletId, amountInPence, refunds: parts } },
        ...once({ withCastleToken: true }, key),
      });
      return confirmed(data?.cbcExecuteRefund);
    }),
  onUntold: ({ status, input }) => withdrawals.tellElsewhere(status, input.amountInPence),
  onDone: (_, { walletId }) => refreshWallet(walletId),
  onFailed(error, { walletId, amountInPence }) {
    captureException(error, {
      tags: { namespace: 'cashback' },
      contexts: { extra: { value: amountInPence, walletId } },
    });
    // Needed after a failure too, since a request whose answer was lost may still have changed the
    // balance.
    refreshWallet(walletId);
  },
});
