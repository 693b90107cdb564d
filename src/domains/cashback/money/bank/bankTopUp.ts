import { definePayment } from '@/core/actions';
import { Refusal } from '@/core/graphql/isRefused';
import { isLeft, sayUnconfirmed, type Bank } from '@/components/payments';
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
  // Any app can open the link that reports a success.
  isReported: true,
  async send({ walletId, address, bank }: BankTopUp) {
    if (!(await bank.ask(address))) throw new Refusal('The bank reports that the payment failed');
    await walletLedger.settle(walletId);
    return true;
  },
  amountOf: ({ amount }) => amount,
  onDone: (_, { walletId }) => refreshWallet(walletId),
  onFailed(error, _, status) {
    if (status === 'unknown' && !isLeft(error)) void sayUnconfirmed();
  },
});
