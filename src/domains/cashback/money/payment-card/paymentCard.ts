import dayjs from 'dayjs';
import type { SpreedlyCard, SpreedlyResponse } from '@/components/card-page';
import { PAYMENT_CARD_SCHEMES } from '../../shared/constants';
import type { PaymentMethodType } from '../types';

/** A debit card to pay with. */
export type PaymentCard = PaymentMethodType & {
  fingerprint: string;
  /** The card vendor's token. Only new cards that aren't stored yet have it. */
  token?: string;
};

/** The expiry date. A card is valid until the last day of its month. */
export const formatCardExpiryDate = ({ month, year }: Pick<SpreedlyCard, 'month' | 'year'>) =>
  dayjs(new Date(Number(year), Number(month), 0)).format('YYYY-MM-DD');

export const toPaymentCard = ({ token, spreedlyResponse: card }: SpreedlyResponse): PaymentCard => ({
  id: token,
  token,
  fingerprint: card.fingerprint,
  last4Digits: String(card.last_four_digits),
  scheme: card.card_type === 'visa' ? PAYMENT_CARD_SCHEMES.VISA : PAYMENT_CARD_SCHEMES.MASTERCARD,
  expiryDate: formatCardExpiryDate(card),
});

/** Adds a new card. If the customer has entered the same card before, the later entry replaces the earlier one. */
export const addNewCard = (cards: readonly PaymentCard[], added: PaymentCard) => [
  ...cards.filter(({ fingerprint }) => fingerprint !== added.fingerprint),
  added,
];

export const sortByLast4Digits = <Card extends { last4Digits: string }>(cards: readonly Card[]) =>
  [...cards].sort((one, other) =>
    one.last4Digits === other.last4Digits ? 0 : one.last4Digits < other.last4Digits ? -1 : 1,
  );

export const findPaymentMethod = <Card extends { id: string }>(cards: readonly Card[], id: string) =>
  cards.find((card) => card.id === id);

/** A card's details for crash reports. The token is left out, since it could be used to pay. */
export const describeCard = ({ last4Digits, scheme }: PaymentCard) => ({ last4Digits, scheme });
