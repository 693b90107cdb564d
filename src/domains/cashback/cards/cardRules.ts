import { CASHBACK_CARD_STATUS, CASHBACK_CARD_TYPE } from '../shared/constants';

type Card = { status: string };
type HeldCard = { isMainCardHolder?: boolean | null };
type Wallet<C> = { id: string; cards?: readonly C[] | null };

export const getPrimaryCard = <C extends HeldCard>(cards: readonly C[]) =>
  cards.find(({ isMainCardHolder }) => isMainCardHolder === true);

/** The second cardholder's card that is in use. */
export const findAdditionalCardholderCard = <C extends HeldCard & Card>(cards: readonly C[]) =>
  cards.find(
    ({ isMainCardHolder, status }) => isMainCardHolder === false && status === CASHBACK_CARD_STATUS.ACTIVE,
  );

export const cardsToActivateWithWalletId = <C extends Card>(wallets: readonly Wallet<C>[]) =>
  wallets.flatMap(({ id, cards }) =>
    (cards ?? [])
      .filter(({ status }) => status === CASHBACK_CARD_STATUS.INACTIVE)
      .map((card) => ({ walletId: id, card })),
  );

/** Somebody in the household pays with a card. */
export const activatedV3CardExists = (wallets: readonly Wallet<Card>[]) =>
  wallets.some(({ cards }) => cards?.some(({ status }) => status === CASHBACK_CARD_STATUS.ACTIVE));

/** The main cardholder's cards first, in the order that they have. */
export const sortWalletCardsByMainCardholder = <C extends HeldCard>(
  cards: readonly C[] | null | undefined,
) => {
  const isMain = ({ isMainCardHolder }: C) => isMainCardHolder === true;
  return [...(cards ?? []).filter(isMain), ...(cards ?? []).filter((card) => !isMain(card))];
};

/** Only a card that exists on the phone alone can be had in plastic as well. */
export const canConvertToPhysicalCard = ({ status, type }: Card & { type: string }) =>
  status === CASHBACK_CARD_STATUS.ACTIVE && type === CASHBACK_CARD_TYPE.VIRTUAL;
