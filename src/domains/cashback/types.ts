import type {
  AUTO_TOP_UP_STATUS,
  AUTO_TOP_UP_TYPE,
  CASHBACK_CARD_STATUS,
  CASHBACK_CARD_VALIDITY,
  DECLINE_REASON,
  KYC_STATUS,
  TRANSACTION_STATUS,
  TRANSACTION_TYPES,
  ValueOf,
} from './constants';

// What screens are told of the card's records. Amounts are whole pence; dates are texts, as the API sends them.
// A query's own generated type is narrower and comes first where there is one.

type Maybe<T> = T | null | undefined;

export type TransactionStatus = ValueOf<typeof TRANSACTION_STATUS>;
export type DeclineReason = ValueOf<typeof DECLINE_REASON>;
/** How a card payment was made. */
export type CardUsageType =
  | 'INVALID'
  | 'ONLINE'
  | 'CHIP_AND_PIN'
  | 'CONTACTLESS'
  | 'MAGNETIC_STRIPE'
  | 'MANUALLY_ENTERED'
  | 'OTHER';
export type CashbackType = 'INVALID' | 'GENERAL' | 'RETAIL';
export type walletStatusType = 'INVALID' | 'NEW' | 'ACTIVE' | 'ENDED';

export type TransactionLocationType = {
  name: string;
  street: string;
  city: string;
  country: string;
  postcode: string;
};

/** A row of a wallet's list. Above 0 is money in. */
export type WalletTransactionsType = {
  id: string;
  amount: number;
  balanceAvailable: number;
  cashbackAmount?: Maybe<number>;
  cashbackType?: Maybe<string>;
  cardUsageDetails?: Maybe<string>;
  dateTime: string;
  description: string;
  isSettled?: Maybe<boolean>;
  successful?: Maybe<boolean>;
  type?: Maybe<ValueOf<typeof TRANSACTION_TYPES>>;
  status?: Maybe<TransactionStatus>;
  declineReason?: Maybe<DeclineReason>;
  declineReasonDescription?: Maybe<string>;
};

export type WalletTransactionDetailType = {
  id: string;
  amountInPence: number;
  cardHolderName: string;
  cardId: string;
  cardLastFourDigits: string;
  cardUsageType: CardUsageType;
  cashbackEarnedInPence: number;
  cashbackEarnedPercent: number;
  cashbackType: CashbackType;
  declineReason?: Maybe<DeclineReason>;
  declineReasonDescription?: Maybe<string>;
  location: TransactionLocationType;
  merchantCategory: string;
  merchantCategoryCode: string;
  status: TransactionStatus;
  transactionDate: string;
};

/** An online payment that waits for the customer's approval. Its amount is a text for the display. */
export type WalletTransactionChallengeType = {
  token: string;
  amount: string;
  expiresAt: string;
  merchantName: string;
  status: string;
};

export type CashbackCardType = {
  id: string;
  embossName?: Maybe<string>;
  expiryDate?: Maybe<string>;
  holderDetails: {
    id?: Maybe<string>;
    firstName: string;
    lastName: string;
    email?: Maybe<string>;
    mobile?: Maybe<string>;
  };
  isMainCardHolder: boolean;
  last4Digits: string;
  /** The card's id at its processor, which phone wallets know it by. */
  providerId?: Maybe<string>;
  status: ValueOf<typeof CASHBACK_CARD_STATUS>;
  validity?: Maybe<ValueOf<typeof CASHBACK_CARD_VALIDITY>>;
  type: string;
  blocked: boolean;
  events?: Maybe<{
    created?: Maybe<{ date?: Maybe<string>; fromCardId?: Maybe<string> }>;
    cancelled?: Maybe<{ date?: Maybe<string> }>;
    replaced?: Maybe<{ date?: Maybe<string>; byCardId?: Maybe<string> }>;
  }>;
  flags?: Maybe<{ contactlessEnabled: boolean; atmWithdrawalsEnabled: boolean; magstripeEnabled: boolean }>;
};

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

export type CashbackEncryptedCardType = {
  id: string;
  expiryDate: string;
  cardNumber: string;
  holder: { firstName: string; lastName: string };
  status: ValueOf<typeof CASHBACK_CARD_STATUS>;
};

export type TopUpAllowanceType = { minAmount: number; maxAmount: number };

export type CashbackWalletType = {
  id: string;
  balance: { available: number };
  transactionChallenges?: Maybe<WalletTransactionChallengeType[]>;
  cards: CashbackCardType[];
  topUpAllowance?: Maybe<TopUpAllowanceType>;
  isLegacy?: Maybe<boolean>;
  status?: Maybe<walletStatusType>;
  monthlyCashback?: Maybe<number>;
  dailyCashback?: Maybe<number>;
};

/** A debit card that tops the wallet up. */
export type PaymentMethodType = { id: string; expiryDate: string; last4Digits: string; scheme: string };

export type PushNotificationsPreferencesType = {
  enabled: boolean;
  /** Missing until the customer has chosen. */
  changedAt?: unknown;
};

export type NeedsKYCChecksType = {
  needsKycChecks: boolean;
  neededCheck: 'UNKNOWN' | 'ID_CHECK' | 'DOCUMENT_CHECK';
  reason:
    | 'UNKNOWN'
    | 'AWAITING_RESULT'
    | 'CHECK_FAILED'
    | 'CHECK_FAILED_NEEDS_REUPLOAD'
    | 'CHECK_FAILED_PERMANENTLY';
};

export type AccountType = {
  deliveryAddress: { lines: string[]; postcode: string };
  wallets?: Maybe<CashbackWalletType[]>;
  orders?: Maybe<unknown[]>;
  needsKycChecks?: Maybe<NeedsKYCChecksType>;
  pushNotificationsPreferences: PushNotificationsPreferencesType;
  kycStatus: ValueOf<typeof KYC_STATUS>;
};

/** What goes back through one top-up of the past: to a card, or to a bank account. */
export type RefundType = {
  topupId: string;
  amountInPence: number;
  method: string;
  cardScheme?: Maybe<string>;
  cardLast4Digits?: Maybe<string>;
  /** MM/YYYY */
  cardExpiry?: Maybe<string>;
  bankName?: Maybe<string>;
  bankAccountLastDigits?: Maybe<string>;
};

export type AutoTopUp = {
  id: string;
  type?: Maybe<ValueOf<typeof AUTO_TOP_UP_TYPE>>;
  amountInPence: number;
  paymentMethodToken: string;
  dayNumber: number;
  status?: Maybe<ValueOf<typeof AUTO_TOP_UP_STATUS>>;
};

/** Runs when the balance falls below its threshold. */
export type AutoLowBalanceTopUp = {
  id: string;
  amountInPence: number;
  paymentMethodToken: string;
  threshold: number;
  status?: Maybe<ValueOf<typeof AUTO_TOP_UP_STATUS>>;
};

export type Limits = { atmWithdrawal: number; contactless: number };

export type Retailer = {
  id: string;
  name: string;
  /** The rate of the cashback, in percent. */
  percentage: string;
  logo?: Maybe<string>;
};
