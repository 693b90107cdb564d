import { route } from '@/core/navigation/route';
import type { GetChallengeQuery } from './approval/challenge.generated';

type InWallet = { walletId: string };
type Card = InWallet & { cardId: string };
/** What the customer is told of an online payment. Its token stays with the screen that decides. */
type Challenge = InWallet & {
  challenge: Pick<NonNullable<GetChallengeQuery['challenge']>, 'merchantName' | 'amount'>;
};
type Failure = { type: string; walletId?: string };

export const CardsRoutes = {
  WalletCards: route<InWallet>('CashbackWalletCards'),
  ViewCardDetails: route<Card>('CashbackViewCardDetails'),
  ViewPin: route<Card & { secondaryToActivate?: boolean; comingFromActivation?: boolean }>('CashbackViewPin'),
  Terms: route<{ walletId?: string }>('CashbackTerms'),
  /** Without a card, the customer picks the one to activate. A link writes the wallet's id in small letters. */
  Activation: route<{ cardIdToActivate?: string; walletid?: string; cardId?: string }>('CashbackActivation'),
  ActivationSuccess: route<Card & { secondaryToActivate: boolean }>('CashbackActivationSuccess'),
  OneFinalThing: route<{ secondaryToActivate?: boolean }>('CashbackOneFinalThing'),
  AuthorisePayment: route<InWallet & { challengeToken: string }>('CashbackAuthorisePayment'),
  /** The same in front of a payment that the customer is making in this app, which waits for it. */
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
