import type { CashbackCardType } from '../cards';

/** As much of a card as the phone's own wallet has to know. */
export type PhoneWalletCard = Pick<CashbackCardType, 'id' | 'last4Digits' | 'providerId'> & {
  holderDetails: Pick<CashbackCardType['holderDetails'], 'firstName' | 'lastName'>;
};

/** A card that lies in a wallet already and waits there to be verified. */
export type PaymentPass = {
  key: string;
  card: PhoneWalletCard;
  /** On a watch that belongs to the phone. */
  remote: boolean;
};
