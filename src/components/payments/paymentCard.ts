import dayjs from 'dayjs';
import { useState } from 'react';
import type { SpreedlyResponse } from '@/components/card-page';
import { monthCount } from '@/components/formatters';

/** A debit card to pay with. */
export type PaymentCard = {
  id: string;
  /** The card vendor's token. Only new cards that aren't stored yet have it. */
  token?: string;
  /** Stays the same when the card is entered again. The API for bills doesn't send it, so there it is empty. */
  fingerprint: string;
  last4Digits: string;
  scheme: string;
  /** The last day on which the card is valid, as YYYY-MM-DD. */
  expiryDate: string;
};

/** A card is valid until the last day of its month. */
export const toExpiryDate = ({ month, year }: { month: number; year: number }) =>
  dayjs(new Date(Number(year), Number(month), 0)).format('YYYY-MM-DD');

export function isExpired({ expiryDate }: Pick<PaymentCard, 'expiryDate'>) {
  const last = dayjs(expiryDate);
  return last.year() * 12 + last.month() < monthCount();
}

export const toPaymentCard = ({ token, spreedlyResponse: card }: SpreedlyResponse): PaymentCard => ({
  id: token,
  token,
  fingerprint: card.fingerprint,
  last4Digits: String(card.last_four_digits),
  scheme: card.card_type === 'visa' ? 'visa' : 'mastercard',
  expiryDate: toExpiryDate(card),
});

/** A card's details for crash reports. The token is left out, since it could be used to pay. */
export const describeCard = ({ last4Digits, scheme }: PaymentCard) => ({ last4Digits, scheme });

type NewCards = [PaymentCard[], (change: (cards: PaymentCard[]) => PaymentCard[]) => void];

/**
 * The choice between stored and new cards, which begins with the card `firstId`. `isSavedAtFirst` tells whether a new
 * card will be stored as long as the customer hasn't decided.
 */
export function useCardChoice(
  stored: readonly PaymentCard[],
  [newCards, setNewCards]: NewCards,
  { firstId = '', isSavedAtFirst = false } = {},
) {
  const [{ id, isSaved }, setChoice] = useState({ id: firstId, isSaved: isSavedAtFirst });
  const cards = [...stored, ...newCards];
  return {
    cards,
    card: cards.find((card) => card.id === id),
    select: (card: PaymentCard) =>
      setChoice((last) => (last.id === card.id ? last : { id: card.id, isSaved: isSavedAtFirst })),
    /** Adds a new card. If the customer has entered the same card before, it replaces the earlier entry. */
    add: (added: PaymentCard) =>
      setNewCards((known) => [
        ...known.filter(({ fingerprint }) => fingerprint !== added.fingerprint),
        added,
      ]),
    isSaved,
    setSaved: (value: boolean) => setChoice({ id, isSaved: value }),
  };
}
