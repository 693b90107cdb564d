import { captureException } from '@/core/crash';
import { getFirstGqlErrorReason, once } from '@/core/graphql/changes';
import { client } from '@/core/graphql/client';
import { defineAction } from '@/components/actions';
import { formatPenceToPounds } from '@/components/formatters';
import { describeCard, type PaymentCard } from '@/components/payments';
import { finishTransaction, transactionVariables, type CardBank } from '../three-d-secure/cardTransaction';
import { logTopUp } from '../three-d-secure/topUpLog';
import { refreshWallet, topUps } from '../walletPayments';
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

/** Logs a payment that has failed, and reports it unless the bank or the customer has caused that. */
export function reportFailedTopUp(error: unknown, { amount, card }: CardTopUpOrder) {
  const reason = getFirstGqlErrorReason(error);
  logTopUp(`Top-up error: "${error instanceof Error ? error.message : 'Unknown error'}"`, { reason });
  if (isExpectedTopUpErrorReason(reason)) return;
  captureException(error, {
    tags: { namespace: 'cashback' },
    contexts: {
      extra: { action: 'top-up', amount: formatPenceToPounds(amount), paymentMethod: describeCard(card) },
    },
  });
}

/** Tops up a wallet from a debit card, whose bank may have to approve it. Its subject is the wallet's id. */
export const cardTopUp = defineAction({
  send: (topUp: CardTopUp, { key }) =>
    topUps.send(topUp.walletId, topUp.amount, async () => {
      logTopUp('Attempting to perform top-up');
      const transaction = await charge(topUp, key);
      logTopUp(`Top-up performed with ${topUp.card.token ? 'new' : 'existing'} payment method`);
      await finishTransaction(transaction, topUp.bank, { context, log: logTopUp });
    }),
  onDone(_, { walletId }) {
    logTopUp('Top-up succeeded');
    refreshWallet(walletId);
  },
  onFailed: reportFailedTopUp,
  onUntold: ({ status, input }) => topUps.tellElsewhere(status, input.amount),
});
