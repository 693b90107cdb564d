/*
 * Turns the card form's response into a PaymentCard, appends it to the shared list in
 * newPaymentMethodsAtom and goes back. The list is written before the caller's callback runs, so
 * the callback can already find the new card there. Tracking and closing the screen come last.
 */
import { useRef } from 'react';
import { PaymentCardScheme } from '@/core/graphql/schema.generated';
import { Callbacks, useNavigation, useRouteParams } from '@/core/navigation';
import { store } from '@/core/state/store';
import type { SpreedlyResponse } from '@/components/card-page';
import { useTrackNewPaymentCardAdded } from '../analytics';
import { BillsRoutes } from '../routeNames';
import { newPaymentMethodsAtom } from './newPaymentMethods';

/** Keeps a new card until the app restarts, and returns to the payment form. */
export function useAddPaymentCard() {
  const { onPaymentMethodAdded } = useRouteParams(BillsRoutes.AddPaymentCard);
  const { goBack } = useNavigation();
  const trackAdded = useTrackNewPaymentCardAdded();
  // A ref changes at once and without a render, so a second response that reaches the same handler
  // already sees it.
  const isAdded = useRef(false);

  return ({ token, spreedlyResponse: card }: SpreedlyResponse) => {
    // The button can be pressed again before the screen has closed.
    if (isAdded.current) return;
    isAdded.current = true;
    // Builds a new array instead of pushing into the old one, because Jotai notifies readers only
    // when the value's identity changes. Appending keeps the oldest card first.
    store.set(newPaymentMethodsAtom, (cards) => [
      ...cards,
      {
        id: token,
        scheme: card.card_type === 'master' ? PaymentCardScheme.Mastercard : PaymentCardScheme.Visa,
        lastFourDigits: String(card.last_four_digits),
        expiry: { month: Number(card.month), year: Number(card.year) },
      },
    ]);
    // The callback is an optional route parameter; execute returns a function, hence the second
    // pair of brackets.
    if (onPaymentMethodAdded) Callbacks.execute(onPaymentMethodAdded)();
    trackAdded();
    goBack();
  };
}
