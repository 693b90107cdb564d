import { definePayment, once } from '@/core/actions';
import { captureException } from '@/core/crash';
import { client } from '@/core/graphql/client';
import { asks, InfoAlert } from '@/components/dialogs';
import { formatPenceToPounds } from '@/components/formatters';
import type { RefundType } from '../types';
import { refreshWallet, walletLedger } from '../walletBalance';
import { CashbackWithdrawFundsExecuteRefundDocument } from './withdraw.generated';

type Withdrawal = {
  walletId: string;
  amountInPence: number;
  refunds: readonly RefundType[];
};

/** Returns money to the cards and bank accounts from which it came. Its subject is the wallet's id. */
export const withdrawal = definePayment({
  ledger: walletLedger,
  sign: -1,
  async send({ walletId, amountInPence, refunds }: Withdrawal, key) {
    const parts = refunds.map((refund) => ({ topupId: refund.topupId, amountInPence: refund.amountInPence }));
    await client.mutate({
      mutation: CashbackWithdrawFundsExecuteRefundDocument,
      variables: { input: { walletId, amountInPence, refunds: parts } },
      ...once({ withCastleToken: true }, key),
    });
    return true;
  },
  amountOf: ({ amountInPence }) => amountInPence,
  onDone: (_, { walletId }) => refreshWallet(walletId),
  onFailed(error, { walletId, amountInPence }, status) {
    captureException(error, {
      tags: { namespace: 'cashback' },
      contexts: { extra: { value: amountInPence, walletId } },
    });
    if (status === 'refused') return;
    void InfoAlert(
      'Withdrawal not confirmed',
      `We don't know yet whether your withdrawal of ${formatPenceToPounds(amountInPence)} went through. Please check your transactions before you try again.`,
    );
  },
});

export const askToWithdrawAgain = () =>
  asks(
    'Withdraw again?',
    "We don't know yet whether your last withdrawal went through. If it did, this is another one.",
    'Withdraw again',
  );
