import { route } from '@/core/navigation/route';
import type { GetChallengeQuery } from './approval/challenge.generated';

type InWallet = { walletId: string };
type Card = InWallet & { cardId: string };
/** The part of an online payment's challenge that other screens show. They don't get its token. */
type Challenge = InWallet & {
  challenge: Pick<NonNullable<GetChallengeQuery['challenge']>, 'merchantName' | 'amount'>;
};
type Failure = { type: string; walletId?: string };

export const CardsRoutes = {
  WalletCards: route<InWallet>('CashbackWalletCards'),
  ViewCardDetails: route<Card>('CashbackViewCardDetails'),
  /** `isAsked` shows the PIN at once. A link can't set it, so there the customer has to press first. */
  ViewPin: route<Card & { isAsked?: boolean; secondaryToActivate?: boolean; comingFromActivation?: boolean }>(
    'CashbackViewPin',
  ),
  Terms: route<{ walletId?: string }>('CashbackTerms'),
  /** Without `cardIdToActivate`, the customer picks the card. `walletid` and `cardId` are parameters of the link. */
  Activation: route<{ cardIdToActivate?: string; walletid?: string; cardId?: string }>('CashbackActivation'),
  ActivationSuccess: route<Card & { secondaryToActivate: boolean }>('CashbackActivationSuccess'),
  OneFinalThing: route<{ secondaryToActivate?: boolean }>('CashbackOneFinalThing'),
  AuthorisePayment: route<InWallet & { challengeToken: string }>('CashbackAuthorisePayment'),
  /** The same screen in front of a payment that the customer is making in this app, and that waits for the approval. */
  AuthorisePaymentInFront: route<InWallet & { challengeToken: string }>('CashbackAuthorisePaymentInFront'),
  AuthorisePaymentError: route<InWallet & { type: string }>('CashbackAuthorisePaymentError'),
  AuthorisePaymentHelp: route<Challenge>('CashbackAuthorisePaymentHelp'),
  AuthorisePaymentAccepted: route<Challenge>('CashbackAuthorisePaymentAccepted'),
  AuthorisePaymentDeclined: route<Challenge>('CashbackAuthorisePaymentDeclined'),
  MagstripeEnable: route<InWallet & { transactionId: string }>('CashbackMagstripeEnable'),
  MagstripeEnableSuccess: route<InWallet>('CashbackMagstripeEnableSuccess'),
  OrderPhysicalCard: route<Card>('CashbackOrderPhysicalCard'),
  OrderPhysicalCardError: route<InWallet>('CashbackOrderPhysicalCardError'),
  OrderPhysicalCardSuccess: route<InWallet>('CashbackOrderPhysicalCardSuccess'),
  OpenBankingConsents: route<InWallet>('CashbackOpenBankingConsents'),
  OpenBankingConsentError: route<Failure>('CashbackOpenBankingConsentError'),
  OpenBankingRevokeConsent: route<InWallet & { id: string }>('CashbackOpenBankingRevokeConsent'),
  OpenBankingAcceptConsent: route<InWallet & { sessionId: string }>('CashbackOpenBankingAcceptConsent'),
  EditCardholderOnboardingModal: route<InWallet>('CashbackEditCardholderOnboardingModal'),
};
