/*
 * Sends the one request that charges a card for a top-up, and returns the API's transaction, if
 * there is one. The card's token decides between two mutations that share most of their variables.
 * Errors are left to the caller, which has to judge whether money may have moved.
 */
import { client } from '@/core/graphql/client';
import { once } from '@/components/payments';
import type { PaymentCard } from '../payment-card/paymentCard';
import type { TransactionOptions } from '../three-d-secure/useCardTransaction';
import { CbcTopUpWalletDocument, CbcTopUpWalletWithNewPaymentMethodDocument } from './topUp.generated';

export type CardTopUpOrder = {
  walletId: string;
  /** In pence, like the balance before the top-up. */
  amount: number;
  balance: number;
  card: PaymentCard;
  savePaymentMethod: boolean;
};

/** Charges a stored card, or a new one that only the card vendor knows. */
export async function performTopUp(
  { walletId, amount, card, savePaymentMethod }: CardTopUpOrder,
  common: Parameters<TransactionOptions['start']>[0],
) {
  const variables = { ...common, walletId, amount, cardFingerprint: card.fingerprint };
  const options = once({ withCastleToken: true });
  // Without a token the card is a stored one, charged by its id. The wish to save a card is sent
  // just with a new one.
  if (!card.token) {
    const { data } = await client.mutate({
      mutation: CbcTopUpWalletDocument,
      variables: { ...variables, paymentMethodToken: card.id },
      ...options,
    });
    return data?.transaction;
  }
  const { data } = await client.mutate({
    mutation: CbcTopUpWalletWithNewPaymentMethodDocument,
    variables: { ...variables, externalPaymentMethodToken: card.token, savePaymentMethod },
    ...options,
  });
  return data?.transaction;
}
