/*
 * Runs the bank's verification of a card as one payment attempt and hands the resulting token on
 * to create the top-up. `start` requests the transaction and `onDone` takes its result, while
 * `ask` deals with a customer who wants to leave. Two refs connect these sides: `isStopped` lets
 * `onDone` wait for the customer's answer, and `isCreating` lets `ask` refuse once creation has
 * begun. Success, error and timeout all finish through `end`.
 */
import { useRef } from 'react';
import { client } from '@/core/graphql/client';
import { asks } from '@/components/dialogs';
import { once, usePaymentAttempt } from '@/components/payments';
import type { PaymentCard } from '../payment-card/paymentCard';
import { useCardTransaction } from '../three-d-secure/useCardTransaction';
import { CbcVerifyNewPaymentMethodDocument, CbcVerifyPaymentMethodDocument } from './autoTopUp.generated';
import { sayUnconfirmedTopUp } from './useAutoTopUp';

type Options = {
  walletId: string;
  card: PaymentCard;
  /** Creates the top-up after the check. Resolves to the navigation that follows. */
  onSuccess: (paymentMethodToken: string) => Promise<() => void>;
  onError: (error: unknown) => void;
  onTimeout: () => void;
  backToForm: () => void;
};

/**
 * The bank's check that the card is the customer's. If the customer stops it, no top-up is created, even if the bank
 * approves the card meanwhile.
 */
export function useSecurityChallenge({ walletId, card, onSuccess, onError, onTimeout, backToForm }: Options) {
  const isCreating = useRef(false);
  // Keeps the promise, not the answer, so that `onDone` can wait while the question is still open.
  const isStopped = useRef<Promise<boolean>>(undefined);
  const attempt = usePaymentAttempt({
    async ask() {
      // The request for the top-up was sent, and can't be recalled.
      if (isCreating.current) throw new Error('Too late');
      isStopped.current = asks(
        'Stop the security check?',
        'Your auto top up won’t be set up.',
        'Stop',
        'Carry on',
      );
      // Throwing means that the customer stays. A normal return lets the attempt be left.
      if (!(await isStopped.current)) throw new Error('The customer stays');
    },
    stepBack: backToForm,
    sayInterrupted: async () => void (isCreating.current && (await sayUnconfirmedTopUp())),
  });

  // `leadOn` runs only if `end()` on the attempt returns true, so a refused ending navigates
  // nowhere.
  const end = (leadOn: () => void) => {
    if (attempt.end()) attempt.release(leadOn);
  };

  const transaction = useCardTransaction({
    async start(common) {
      const variables = { ...common, walletId, cardFingerprint: card.fingerprint };
      // A card with a token is verified as a new payment method, any other by its id.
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
      return data?.transaction;
    },
    // If the bank's check yields no new token, the card's own id pays.
    async onDone(paymentMethodToken = card.id) {
      // If nobody asked to stop, the ref is undefined and the wait falls through. The attempt is
      // tested after the wait because it may have ended meanwhile.
      if ((await isStopped.current) || attempt.isOver()) return;
      // Set with no wait since the test above, so `ask` can't slip in between.
      isCreating.current = true;
      end(await onSuccess(paymentMethodToken));
    },
  });
  return {
    ...transaction,
    onError: (error: unknown) => end(() => onError(error)),
    onTimeout: () => end(onTimeout),
  };
}
