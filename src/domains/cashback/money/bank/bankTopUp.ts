import { definePayment } from '@/core/actions';
import { Unclear } from '@/core/graphql/isRefused';
import { isLeft, sayPaymentUnconfirmed, type Bank } from '@/components/payments';
import { refreshWallet, walletLedger } from '../walletBalance';

type BankTopUp = {
  walletId: string;
  /** In pence. */
  amount: number;
  /** The address of the checkout page. Each payment has its own. */
  address: string;
  /** Shows the checkout page. Resolves to whether a link has reported that the payment succeeded. */
  bank: Bank<string, boolean>;
};

/** Tops up a wallet from a bank account, on a checkout page. Its subject is the wallet's id. */
export const bankTopUp = definePayment({
  ledger: walletLedger,
  sign: 1,
  // Any app can open the link that reports a success or a failure.
  isReported: true,
  async send({ walletId, address, bank }: BankTopUp) {
    if (!(await bank.ask(address))) throw new Unclear('The bank reports that the payment failed');
    await walletLedger.settle(walletId);
    return true;
  },
  amountOf: ({ amount }) => amount,
  onDone: (_, { walletId }) => refreshWallet(walletId),
  onFailed(error, _, status) {
    // The payment's screen tells customers about a failure that the bank reports.
    if (status === 'unknown' && !isLeft(error) && !(error instanceof Unclear)) void sayPaymentUnconfirmed();
  },
});
