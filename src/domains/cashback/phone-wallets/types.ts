import type { CashbackCardType } from '../cards';

/** The fields of a card that the phone's wallet needs. */
export type PhoneWalletCard = Pick<CashbackCardType, 'id' | 'last4Digits' | 'providerId'> & {
  holderDetails: Pick<CashbackCardType['holderDetails'], 'firstName' | 'lastName'>;
};

/** A card that is in Apple Wallet, but still has to be verified there. */
export type PaymentPass = {
  key: string;
  card: PhoneWalletCard;
  /** True if the card is on a watch that is paired with the phone. */
  remote: boolean;
};
