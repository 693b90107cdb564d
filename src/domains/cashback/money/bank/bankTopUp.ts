import { definePayment } from '@/core/actions';
import { buildSettings } from '@/core/buildSettings';
import { client } from '@/core/graphql/client';
import { Unclear } from '@/core/graphql/isRefused';
import { isLeft, sayPaymentUnconfirmed, type Bank } from '@/components/payments';
import { refreshWallet, walletLedger } from '../walletBalance';
import { CbcInitiatePaymentDocument, InitiateOpenBankingPaymentDocument } from './bank.generated';

type BankTopUpOrder = {
  walletId: string;
  /** In pence. */
  amount: number;
};

export type PayerAccount = {
  accountReference: string;
  /** The account to pay from, if it was used before. */
  paymentMethodToken?: string;
};

/** The payment service's identifier for a customer's account. */
export const accountReferenceOf = (accountNumber: string) =>
  `//${buildSettings.accountReferenceDomain}/customer/account-number/${accountNumber}`;

/** The `result` parameter of the links that lead back from the bank. */
export const TopUpOpenBankingResult = { Success: 'success', Fail: 'fail' } as const;

/** The deep links by which the checkout returns to the app. */
function linksOf({ walletId, amount }: BankTopUpOrder) {
  const returnToAppUrl = `qv://cashback/wallet/${walletId}/topup/open-banking?amount=${amount}`;
  return {
    returnToAppUrl,
    successUrl: `${returnToAppUrl}&result=${TopUpOpenBankingResult.Success}`,
    failUrl: `${returnToAppUrl}&result=${TopUpOpenBankingResult.Fail}`,
  };
}

/** Asks for the token with which a checkout page can be opened. */
export async function initiatePayment({ walletId, amount }: BankTopUpOrder) {
  const { data } = await client.mutate({
    mutation: CbcInitiatePaymentDocument,
    variables: { walletId, amountInPence: amount },
    fetchPolicy: 'no-cache',
  });
  return data?.cbcInitiatePayment?.paymentToken;
}

/** Opens a checkout page. Resolves to its address. */
export async function openCheckout(order: BankTopUpOrder, account: PayerAccount, paymentToken?: string) {
  if (!paymentToken) throw new Error('The API returned no payment token');
  const { data } = await client.mutate({
    mutation: InitiateOpenBankingPaymentDocument,
    variables: { ...account, paymentToken, ...linksOf(order) },
    fetchPolicy: 'no-cache',
  });
  const address = data?.initiateOpenBankingPayment?.checkoutUrl;
  if (!address) throw new Error('The API returned no address of a checkout page');
  return address;
}

type BankTopUp = BankTopUpOrder & {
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
