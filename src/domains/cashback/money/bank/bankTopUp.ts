import { buildSettings } from '@/core/buildSettings';
import { client } from '@/core/graphql/client';
import { deepLinkAtom } from '@/core/navigation';
import { store } from '@/core/state/store';
import { defineAction } from '@/components/actions';
import type { Bank } from '@/components/payments';
import { refreshWallet, topUps } from '../walletPayments';
import { CbcInitiatePaymentDocument, InitiateOpenBankingPaymentDocument } from './bank.generated';

export type BankTopUpOrder = {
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
  /** Shows the checkout page. Resolves when a link has reported that the payment succeeded. */
  bank: Bank<string, true>;
};

/** Tops up a wallet from a bank account, on a checkout page. Its subject is the wallet's id. */
export const bankTopUp = defineAction({
  send: ({ walletId, amount, address, bank }: BankTopUp) =>
    topUps.send(walletId, amount, () => bank.ask(address), true),
  onDone: (_, { walletId }) => refreshWallet(walletId),
  onFailed: (_error, { walletId }) => refreshWallet(walletId),
  onUntold({ status, input }) {
    // The bank's link may wait until the app is unlocked. Then its screen tells the outcome.
    if (!store.get(deepLinkAtom)) topUps.tellElsewhere(status, input.amount, input.walletId);
  },
});
