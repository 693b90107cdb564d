import { route } from '@/core/navigation/route';
import type {
  PaymentMethodType,
  PaymentPass,
  PhoneWalletCard,
  RefundType,
  Retailer,
  WalletTransactionChallengeType,
} from './types';

type InWallet = { walletId: string };
type Card = InWallet & { cardId: string };
/** What the customer is told of an online payment. Its token stays with the screen that decides. */
type Challenge = InWallet & { challenge: Pick<WalletTransactionChallengeType, 'merchantName' | 'amount'> };
type Failure = { type: string; walletId?: string };
/** The bank's way back gives the amount, in pence, as a text. */
type BankTopUp = InWallet & { amount?: number | string; result?: string };

export const CashbackRoutes = {
  // The wallet.
  Dashboard: route('CashbackDashboard'),
  ActivationNFC: route<{ cardId: string; activationToken: string }>('CashbackActivationNFC'),
  WalletDetails: route<InWallet>('CashbackWalletDetails'),
  /** A link doesn't say what kind of transaction it leads to. */
  Transaction: route<InWallet & { transactionId: string; type?: string }>('CashbackTransaction'),
  TransactionError: route<InWallet>('CashbackTransactionError'),
  Settings: route<InWallet>('CashbackSettings'),
  Legal: route<{ walletId?: string }>('CashbackLegal'),
  Balance: route<{ walletid?: string }>('CashbackBalance'),
  ComingSoon: route('CashbackComingSoon'),
  PushNotificationsPermissionRequest: route('CashbackPushNotificationsPermissionRequest'),
  PushNotificationsPermissionRequestError: route('CashbackPushNotificationsPermissionRequestError'),

  // Money in and out. Amounts are pence.
  TopUpWallet: route<InWallet>('CashbackTopUpWallet'),
  TopUpMethod: route<InWallet & { amount: number }>('CashbackTopUpMethod'),
  TopUpOpenBanking: route<BankTopUp>('CashbackTopUpOpenBanking'),
  TopUpOpenBankingError: route<BankTopUp>('CashbackTopUpOpenBankingError'),
  TopUpOpenBankingSuccess: route<BankTopUp>('CashbackTopUpOpenBankingSuccess'),
  TopUpDebitCard: route<InWallet & { amount: number }>('CashbackTopUpDebitCard'),
  TopUpDebitCardError: route<
    InWallet & { amount: number; availableBalance?: number | null; reason?: string | null }
  >('CashbackTopUpDebitCardError'),
  TopUpDebitCardSuccess: route<
    InWallet & {
      amount: number;
      paymentMethod: Omit<PaymentMethodType, 'id'>;
      previousWalletBalance: number;
    }
  >('CashbackTopUpDebitCardSuccess'),
  WithdrawFunds: route<InWallet>('CashbackWithdrawFunds'),
  WithdrawalNotice: route<InWallet & { amountInPence: number }>('CashbackWithdrawalNotice'),
  ConfirmWithdrawFunds: route<InWallet & { withdrawalAmount: number; refunds: RefundType[] }>(
    'CashbackConfirmWithdrawFunds',
  ),
  WithdrawFundsError: route<InWallet & { type: string }>('CashbackWithdrawFundsError'),
  WithdrawFundsSuccess: route<InWallet & { amountInPence: number }>('CashbackWithdrawFundsSuccess'),
  AutoTopUp: route<InWallet>('CashbackAutoTopUp'),
  AutoTopUpAdd: route<InWallet>('CashbackAutoTopUpAdd'),
  AutoTopUpError: route<{ type: string }>('CashbackAutoTopUpError'),
  AutoTopUpWeekly: route<InWallet>('CashbackAutoTopUpWeekly'),
  AutoTopUpMonthly: route<InWallet>('CashbackAutoTopUpMonthly'),
  AutoTopUpAddSuccess: route<InWallet & { type: string }>('CashbackAutoTopUpAddSuccess'),
  ScheduledTopUpView: route<InWallet & { scheduledTopUpId: string }>('CashbackScheduledTopUpView'),
  LowBalanceTopUpView: route<InWallet & { lowBalanceTopUpId: string }>('CashbackLowBalanceTopUpView'),
  BelowBalanceTopUp: route<InWallet>('CashbackBelowBalanceTopUp'),

  // Cards and their security.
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

  // Becoming a cardholder, and their details.
  Signup: route('CashbackSignup'),
  SignupError: route('CashbackSignupError'),
  IDVerification: route('CashbackIDVerification'),
  ViewCardholderDetails: route<Card>('CashbackViewCardholderDetails'),
  EditCardholderEmail: route<Card>('EditCardholderEmail'),
  EditCardholderMobile: route<Card>('EditCardholderMobile'),

  // The card in the phone's own wallet. A link gives none of the cards.
  AddToGoogleOnboarding: route<InWallet & { card?: PhoneWalletCard; isSingleCard?: boolean }>(
    'CashbackAddToGoogleOnboarding',
  ),
  AddToAppleWallet: route<{ serialNumber?: string }>('CashbackAddToAppleWallet'),
  AddToAppleOnboarding: route<InWallet & { cards?: PhoneWalletCard[] }>('CashbackAddToAppleOnboarding'),
  AddToAppleVerification: route<InWallet & { paymentPasses?: PaymentPass[] }>(
    'CashbackAddToAppleVerification',
  ),
  AddToAppleSuccess: route<InWallet>('CashbackAddToAppleSuccess'),

  // Rewards.
  Retailers: route<InWallet>('CashbackRetailers'),
  RetailersSearch: route<InWallet & { retailers?: Retailer[] }>('CashbackRetailersSearch'),
  RetailersModal: route('CashbackRetailersModal'),
  RetailerDetail: route<InWallet & { retailerId: string }>('CashbackRetailerDetail'),
  RetailerError: route<Failure>('CashbackRetailerError'),
  Insights: route<InWallet>('CashbackInsights'),
  Magic: route<InWallet>('CashbackMagic'),
  MagicModal: route<InWallet & { transactionId: string }>('CashbackMagicModal'),
};

export default CashbackRoutes;
