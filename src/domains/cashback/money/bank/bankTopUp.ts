import { defineAction } from '@/core/actions';
import { client } from '@/core/graphql/client';
import { Refusal } from '@/core/graphql/isRefused';
import { isLeft, sayUnconfirmed, type AskBank } from '@/components/payments';
import { topUpRecord } from '../top-up/topUpRecord';
import { hasBalanceChanged, refreshWallet } from '../walletBalance';
import { CbcInitiatePaymentDocument, InitiateOpenBankingPaymentDocument } from './bank.generated';
import { linksOf } from './bankResult';

type BankTopUp = {
  /** Different for each payment. A retry opens another checkout, and the customer may have paid in the earlier one. */
  id: string;
  walletId: string;
  /** In pence, like the balance before the top-up. */
  amount: number;
  balance: number;
  accountReference: string;
  /** The account to pay from, if it was used before. */
  paymentMethodToken?: string;
  /** Shows the checkout page at an address. Resolves to whether a link has reported that the payment succeeded. */
  askBank: AskBank<string, boolean>;
};

/** The checkout page is missing, so nobody can have paid. */
export class CheckoutError extends Refusal {}

/** The API didn't open the payment. */
export class InitiateError extends CheckoutError {}

async function getCheckoutPage({ walletId, amount, accountReference, paymentMethodToken }: BankTopUp) {
  const { data } = await client
    .mutate({
      mutation: CbcInitiatePaymentDocument,
      variables: { walletId, amountInPence: amount },
      fetchPolicy: 'no-cache',
    })
    .catch((cause: unknown) => {
      throw new InitiateError('The payment was not opened', { cause });
    });
  const paymentToken = data?.cbcInitiatePayment?.paymentToken;
  if (!paymentToken) throw new CheckoutError('The API returned no payment token');
  const checkout = await client
    .mutate({
      mutation: InitiateOpenBankingPaymentDocument,
      variables: { accountReference, paymentMethodToken, paymentToken, ...linksOf(walletId, amount) },
      fetchPolicy: 'no-cache',
    })
    .catch((cause: unknown) => {
      throw new CheckoutError('The checkout page was not given', { cause });
    });
  const address = checkout.data?.initiateOpenBankingPayment?.checkoutUrl;
  if (!address) throw new CheckoutError('The API returned no address of a checkout page');
  return address;
}

/**
 * Tops up a wallet from a bank account. Its subject is the wallet's id, and its result whether the wallet's balance
 * shows the money. Any app can open a link that reports a result, so a link alone confirms nothing.
 */
export const bankTopUp = defineAction({
  async send(topUp: BankTopUp) {
    const hasSucceeded = await topUp.askBank(await getCheckoutPage(topUp));
    const { walletId, balance, amount } = topUp;
    const isShown = hasBalanceChanged(walletId, balance, amount);
    if (hasSucceeded) return isShown.catch(() => false);
    if (await isShown) return true;
    throw new Refusal('The bank reports that the payment failed');
  },
  check: async ({ walletId, balance, amount }) =>
    (await hasBalanceChanged(walletId, balance, amount)) || undefined,
  hasFailed: (error) => error instanceof Refusal,
  isPaid: (isShown) => isShown,
  onDone: (_, { walletId }) => refreshWallet(walletId),
  onFailed(error, _, status) {
    if (status === 'unknown' && !isLeft(error)) void sayUnconfirmed();
  },
  record: topUpRecord,
});
