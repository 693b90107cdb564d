import { moveMoney, once } from '@/core/graphql/changes';
import { client } from '@/core/graphql/client';
import { defineAction } from '@/components/actions';
import { InfoAlert } from '@/components/dialogs';
import type { PaymentCard } from '@/components/payments';
import { finishTransaction, transactionVariables, type CardBank } from '../three-d-secure/cardTransaction';
import { CbcVerifyNewPaymentMethodDocument, CbcVerifyPaymentMethodDocument } from './autoTopUp.generated';

type Check = {
  walletId: string;
  card: PaymentCard;
  /** The browser's data from the 3-D Secure page. */
  browser: string;
  bank: CardBank;
};

export const sayNotSetUp = () =>
  void InfoAlert('Your auto top up was not set up', 'You left before it was finished. Please try again.');

async function verify({ walletId, card, browser, bank }: Check) {
  const variables = { ...transactionVariables(browser), walletId, cardFingerprint: card.fingerprint };
  const { data } = card.token
    ? await client.mutate({
        mutation: CbcVerifyNewPaymentMethodDocument,
        variables: { ...variables, externalPaymentMethodToken: card.token },
        ...once(),
      })
    : await client.mutate({
        mutation: CbcVerifyPaymentMethodDocument,
        variables: { ...variables, paymentMethodToken: card.id },
        ...once(),
      });
  const token = await finishTransaction(data?.transaction, bank);
  await bank.goOn();
  return token ?? card.id;
}

/**
 * Lets the bank check that a card is the customer's. Its subject is the wallet's id, and its result the token with which
 * the card pays from now on.
 */
export const cardVerification = defineAction({
  send: (check: Check) => moveMoney(() => verify(check)),
  // The form has closed, so no top-up follows.
  onUntold: sayNotSetUp,
});
