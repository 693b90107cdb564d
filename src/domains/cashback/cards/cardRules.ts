/*
 * Picks, filters and orders cards by status and by who holds them, without changing the arrays
 * passed in. The functions are generic, so callers get back their own card type with all its
 * fields.
 */
import { CASHBACK_CARD_STATUS, CASHBACK_CARD_TYPE } from '../shared/constants';

type Card = { status: string };
type HeldCard = { isMainCardHolder?: boolean | null };
type Wallet<C> = { id: string; cards?: readonly C[] | null };

/**
 * Gives the first match, or undefined. A card whose flag is null or undefined doesn't count as the
 * main cardholder's.
 */
export const getPrimaryCard = <C extends HeldCard>(cards: readonly C[]) =>
  cards.find(({ isMainCardHolder }) => isMainCardHolder === true);

/** The second cardholder's active card. */
export const findAdditionalCardholderCard = <C extends HeldCard & Card>(cards: readonly C[]) =>
  cards.find(
    ({ isMainCardHolder, status }) => isMainCardHolder === false && status === CASHBACK_CARD_STATUS.ACTIVE,
  );

/**
 * Pairs each inactive card with its wallet's id. Wallet w1 with inactive card a and active card b,
 * plus w2 with null cards, gives just `{ walletId: 'w1', card: a }`.
 */
export const cardsToActivateWithWalletId = <C extends Card>(wallets: readonly Wallet<C>[]) =>
  wallets.flatMap(({ id, cards }) =>
    (cards ?? [])
      .filter(({ status }) => status === CASHBACK_CARD_STATUS.INACTIVE)
      .map((card) => ({ walletId: id, card })),
  );

/** Whether any card in these wallets is active. */
export const activatedV3CardExists = (wallets: readonly Wallet<Card>[]) =>
  wallets.some(({ cards }) => cards?.some(({ status }) => status === CASHBACK_CARD_STATUS.ACTIVE));

/** Puts the main cardholder's cards first, and otherwise keeps the order. */
export const sortWalletCardsByMainCardholder = <C extends HeldCard>(
  cards: readonly C[] | null | undefined,
) => {
  // Both filters use this one test, so a card with an unknown holder lands in the second half and
  // none is lost or doubled.
  const isMain = ({ isMainCardHolder }: C) => isMainCardHolder === true;
  return [...(cards ?? []).filter(isMain), ...(cards ?? []).filter((card) => !isMain(card))];
};

export const canConvertToPhysicalCard = ({ status, type }: Card & { type: string }) =>
  status === CASHBACK_CARD_STATUS.ACTIVE && type === CASHBACK_CARD_TYPE.VIRTUAL;
