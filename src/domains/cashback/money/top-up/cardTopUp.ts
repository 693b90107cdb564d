import { definePayment, once } from '@/core/actions';
import { captureException } from '@/core/crash';
import { client } from '@/core/graphql/client';
import { formatPenceToPounds } from '@/components/formatters';
import { describeCard, isLeft, sayPaymentUnconfirmed, type PaymentCard } from '@/components/payments';
import { getFirstGqlErrorReason } from '../getFirstGqlErrorReason';
import { finishTransaction, transactionVariables, type CardBank } from '../three-d-secure/cardTransaction';
import { logTopUp } from '../three-d-secure/topUpLog';
import { refreshWallet, walletLedger } from '../walletBalance';
import { CbcTopUpWalletDocument, CbcTopUpWalletWithNewPaymentMethodDocument } from './topUp.generated';
import { isExpectedTopUpErrorReason } from './topUpErrors';

export type CardTopUpOrder = {
  walletId: string;
  /** In pence, like the balance before the top-up. */
  amount: number;
  balance: number;
  card: PaymentCard;
  savePaymentMethod: boolean;
};

type CardTopUp = CardTopUpOrder & {
  /** The browser's data from the 3-D Secure page. */
  browser: string;
  bank: CardBank;
};

const context = { withCastleToken: true };

/** Charges a stored card, or a new one that only the card vendor knows. */
async function charge({ walletId, amount, card, savePaymentMethod, browser }: CardTopUp, key: string) {
  const variables = { ...transactionVariables(browser), walletId, amount, cardFingerprint: card.fingerprint };
  const { data } = card.token
    ? await client.mutate({
        mutation: CbcTopUpWalletWithNewPaymentMethodDocument,
        variables: { ...variables, externalPaymentMethodToken: card.token, savePaymentMethod },
        ...once(context, key),
      })
    : await client.mutate({
        mutation: CbcTopUpWalletDocument,
        variables: { ...variables, paymentMethodToken: card.id },
        ...once(context, key),
      });
  return data?.transaction;
}

const report = (error: unknown, { amount, card }: CardTopUpOrder) =>
  captureException(error, {
    tags: { namespace: 'cashback' },
    contexts: {
      extra: { action: 'top-up', amount: formatPenceToPounds(amount), paymentMethod: describeCard(card) },
    },
  });

/** Logs a payment that has certainly failed, and reports it unless the bank or the customer has caused that. */
export function reportFailedTopUp(error: unknown, order: CardTopUpOrder) {
  const reason = getFirstGqlErrorReason(error);
  logTopUp(`Top-up error: "${error instanceof Error ? error.message : 'Unknown error'}"`, { reason });
  if (!isExpectedTopUpErrorReason(reason) && !isLeft(error)) report(error, order);
}

/** Tops up a wallet from a debit card, whose bank may have to approve it. Its subject is the wallet's id. */
export const cardTopUp = definePayment({
  ledger: walletLedger,
  sign: 1,
  async send(topUp: CardTopUp, key) {
    logTopUp('Attempting to perform top-up');
    const transaction = await charge(topUp, key);
    logTopUp(`Top-up performed with ${topUp.card.token ? 'new' : 'existing'} payment method`);
    await finishTransaction(transaction, topUp.bank, { context, log: logTopUp });
    return true;
  },
  amountOf: ({ amount }) => amount,
  onDone(_, { walletId }) {
    logTopUp('Top-up succeeded');
    refreshWallet(walletId);
  },
  onFailed(error, topUp, status) {
    if (status === 'refused') reportFailedTopUp(error, topUp);
    else if (!isLeft(error)) {
      report(error, topUp);
      void sayPaymentUnconfirmed();
    }
  },
});
