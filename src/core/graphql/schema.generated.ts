/** Why a bill is higher than the one before */
export const BillChangeReason = {
  BillChangeReasonCatchupBill: 'BILL_CHANGE_REASON_CATCHUP_BILL',
  BillChangeReasonSeasonalUsage: 'BILL_CHANGE_REASON_SEASONAL_USAGE',
  BillChangeReasonUnspecified: 'BILL_CHANGE_REASON_UNSPECIFIED'
} as const;

/**
 * Types and values have separate namespaces in TypeScript, so one name can serve both, and a
 * single import brings the object and its union. `keyof typeof` collects the keys, and indexing by
 * them yields the values, here the three 'BILL_CHANGE_REASON_…' strings. Without `as const` above,
 * the values would widen to `string` and the union would accept any text.
 */
export type BillChangeReason = typeof BillChangeReason[keyof typeof BillChangeReason];
export const BillingCommunicationPreference = {
  BillingCommunicationPreferenceEmail: 'BILLING_COMMUNICATION_PREFERENCE_EMAIL',
  BillingCommunicationPreferencePrint: 'BILLING_COMMUNICATION_PREFERENCE_PRINT'
} as const;

/**
 * Being a union of string literals and not an enum, this accepts the plain text
 * 'BILLING_COMMUNICATION_PREFERENCE_EMAIL' as well as the constant. The short key isn't accepted,
 * as only the values belong to the type.
 */
export type BillingCommunicationPreference = typeof BillingCommunicationPreference[keyof typeof BillingCommunicationPreference];
export const CbcAutoTopupStatus = {
  Cancelled: 'CANCELLED',
  Disabled: 'DISABLED',
  Enabled: 'ENABLED',
  /** Its card can't be charged any more */
  Invalid: 'INVALID'
} as const;

export type CbcAutoTopupStatus = typeof CbcAutoTopupStatus[keyof typeof CbcAutoTopupStatus];
/**
 * The values here are spelled like their keys, 'HasWallet' and not 'HAS_WALLET'. Compare through
 * the constants, since the spelling differs from one object to another in this schema.
 */
export const CbcCanOrderWalletReason = {
  HasWallet: 'HasWallet',
  NoEligibleService: 'NoEligibleService',
  OutstandingDebt: 'OutstandingDebt',
  /** Cards are on their way already */
  PendingOrder: 'PendingOrder'
} as const;

export type CbcCanOrderWalletReason = typeof CbcCanOrderWalletReason[keyof typeof CbcCanOrderWalletReason];
/**
 * No field is optional or nullable, so a form must have all of them before it can build this
 * input. The compiler checks only that the strings are strings, not that a date or an email
 * address is well formed.
 */
export type CbcCardHolderInput = {
  /** An ISO date and time: midnight in the UK on that day */
  dateOfBirth: string;
  email: string;
  firstName: string;
  isMainCardHolder: boolean;
  lastName: string;
  mobile: string;
};

export const CbcCardStatus = {
  Active: 'ACTIVE',
  Bankrupt: 'BANKRUPT',
  Block: 'BLOCK',
  Cancelled: 'CANCELLED',
  CardHolderClosed: 'CARD_HOLDER_CLOSED',
  CardReturned: 'CARD_RETURNED',
  Deceased: 'DECEASED',
  Deliquent: 'DELIQUENT',
  Dormant: 'DORMANT',
  DuplicateCard: 'DUPLICATE_CARD',
  Ended: 'ENDED',
  Expired: 'EXPIRED',
  FradulentUse: 'FRADULENT_USE',
  FraudType_1: 'FRAUD_TYPE_1',
  FraudType_2: 'FRAUD_TYPE_2',
  Inactive: 'INACTIVE',
  InProvisioning: 'IN_PROVISIONING',
  IssuerCancelled: 'ISSUER_CANCELLED',
  Lost: 'LOST',
  LostInTransit: 'LOST_IN_TRANSIT',
  NoRenewal: 'NO_RENEWAL',
  OtherReturned: 'OTHER_RETURNED',
  PendingBreakage: 'PENDING_BREAKAGE',
  PendingClosure: 'PENDING_CLOSURE',
  PendingInvestigation: 'PENDING_INVESTIGATION',
  PickUp: 'PICK_UP',
  PinTriesExceeded: 'PIN_TRIES_EXCEEDED',
  ReferToIssuer: 'REFER_TO_ISSUER',
  RestrictedCard: 'RESTRICTED_CARD',
  Stolen: 'STOLEN',
  Suspend: 'SUSPEND',
  Watch: 'WATCH'
} as const;

/**
 * In a `switch` over this union, assigning the leftover case to `never` makes the compiler report
 * a status that is added later and not handled.
 */
export type CbcCardStatus = typeof CbcCardStatus[keyof typeof CbcCardStatus];
export const CbcCardType = {
  Invalid: 'INVALID',
  Physical: 'PHYSICAL',
  Virtual: 'VIRTUAL'
} as const;

export type CbcCardType = typeof CbcCardType[keyof typeof CbcCardType];
export const CbcCashbackType = {
  General: 'GENERAL',
  Invalid: 'INVALID',
  /** A win in the daily prize draw */
  Magic: 'MAGIC',
  Retail: 'RETAIL'
} as const;

export type CbcCashbackType = typeof CbcCashbackType[keyof typeof CbcCashbackType];
export const CbcConsentStatus = {
  Authorised: 'AUTHORISED',
  Denied: 'DENIED'
} as const;

export type CbcConsentStatus = typeof CbcConsentStatus[keyof typeof CbcConsentStatus];
/**
 * `amountInPence` counts pence, so a top-up of £10.00 is 1000, not 10. `threshold` has no unit in
 * its name, and the type can't catch a value given in pounds by mistake.
 */
export type CbcCreateLowBalanceTopupInput = {
  amountInPence: number;
  paymentMethodToken: string;
  threshold: number;
  walletId: string;
};

/**
 * `type` and `dayNumber` aren't linked in the type: 20 compiles with 'WEEKLY' as well as with
 * 'MONTHLY'. Whoever fills this in has to pick a day that suits the chosen rhythm.
 */
export type CbcCreateScheduledTopupInput = {
  amountInPence: number;
  dayNumber: number;
  paymentMethodToken: string;
  type: CbcScheduledTopupType;
  walletId: string;
};

export const CbcDeclinedReason = {
  InsufficientFunds: 'INSUFFICIENT_FUNDS',
  Invalid: 'INVALID',
  Other: 'OTHER'
} as const;

export type CbcDeclinedReason = typeof CbcDeclinedReason[keyof typeof CbcDeclinedReason];
/**
 * The total and its parts travel separately, and the type doesn't compare them. A refund of 500
 * pence from two top-ups could hold `amountInPence: 500` and parts of 300 and 200; a change to one
 * side needs the same change to the other.
 */
export type CbcExecuteRefundInput = {
  amountInPence: number;
  refunds: Array<CbcRefundInput>;
  walletId: string;
};

export const CbcGetOnfidoSdkTokenCaller = {
  MyAccountMobileApp: 'MyAccountMobileApp'
} as const;

export type CbcGetOnfidoSdkTokenCaller = typeof CbcGetOnfidoSdkTokenCaller[keyof typeof CbcGetOnfidoSdkTokenCaller];
/**
 * `limit` and `offset` may be left out, undefined or null, so code that reads them must cope with
 * each of these. Only `walletId` is required.
 */
export type CbcListTransactionsOptions = {
  limit?: number | null | undefined;
  offset?: number | null | undefined;
  walletId: string;
};

export const CbcMdesWalletType = {
  Apple: 'APPLE',
  Google: 'GOOGLE'
} as const;

export type CbcMdesWalletType = typeof CbcMdesWalletType[keyof typeof CbcMdesWalletType];
export const CbcOrderSource = {
  MobileApp: 'MobileApp'
} as const;

export type CbcOrderSource = typeof CbcOrderSource[keyof typeof CbcOrderSource];
/**
 * With a single member in `CbcOrderSource`, `{ source: 'MobileApp' }` is the one value that
 * compiles. A further source has to be added to that object first.
 */
export type CbcOrderSourceInput = {
  source: CbcOrderSource;
};

/**
 * One part of a `CbcExecuteRefundInput`: it ties an amount in pence to the id of one top-up, so
 * money from several top-ups needs several entries.
 */
export type CbcRefundInput = {
  amountInPence: number;
  topupId: string;
};

export const CbcScheduledTopupType = {
  Monthly: 'MONTHLY',
  Weekly: 'WEEKLY'
} as const;

export type CbcScheduledTopupType = typeof CbcScheduledTopupType[keyof typeof CbcScheduledTopupType];
export const CbcTopupType = {
  AdhocTopup: 'ADHOC_TOPUP',
  Invalid: 'INVALID',
  LowBalanceTopup: 'LOW_BALANCE_TOPUP',
  ScheduledTopup: 'SCHEDULED_TOPUP'
} as const;

export type CbcTopupType = typeof CbcTopupType[keyof typeof CbcTopupType];
export type CbcTransactionMeta = {
  /** Details of the browser, collected by the gateway's script */
  fingerprint: string;
  name: string;
  version: string;
};

export const CbcTransactionStatus = {
  Approved: 'APPROVED',
  Declined: 'DECLINED',
  Invalid: 'INVALID',
  Pending: 'PENDING',
  Reversed: 'REVERSED',
  Settled: 'SETTLED',
  Voided: 'VOIDED'
} as const;

export type CbcTransactionStatus = typeof CbcTransactionStatus[keyof typeof CbcTransactionStatus];
export const CbcTransactionType = {
  Authorization: 'AUTHORIZATION',
  Fee: 'FEE',
  Load: 'LOAD',
  Settlement: 'SETTLEMENT',
  Unload: 'UNLOAD'
} as const;

export type CbcTransactionType = typeof CbcTransactionType[keyof typeof CbcTransactionType];
/**
 * Selects transactions by two required bounds, where `CbcListTransactionsOptions` takes an
 * optional limit and offset. The two aren't interchangeable, although both carry a `walletId`.
 */
export type CbcTransactionsOptions = {
  from: string;
  to: string;
  walletId: string;
};

export const CbcWalletStatus = {
  Active: 'ACTIVE',
  Closed: 'CLOSED'
} as const;

export type CbcWalletStatus = typeof CbcWalletStatus[keyof typeof CbcWalletStatus];
export const CbcWithdrawalMethod = {
  Card: 'CARD',
  OpenBanking: 'OPEN_BANKING'
} as const;

export type CbcWithdrawalMethod = typeof CbcWithdrawalMethod[keyof typeof CbcWithdrawalMethod];
/**
 * The digits are strings because a number would drop leading zeros: the sort code '001234' would
 * become 1234 and no longer have six digits.
 */
export type DirectDebitInput = {
  holder: string;
  /** Eight digits */
  number: string;
  /** Six digits */
  sortCode: string;
};

export type EnergyMrMeterReadHistoryFilters = {
  meterIdList: Array<string>;
};

/**
 * `paginationInput` is required even for a first request, though the `token` inside it may be
 * missing. `onlyAccepted` has no default in the type either, so a caller has to choose true or
 * false.
 */
export type EnergyMrMeterReadHistoryInput = {
  filters: EnergyMrMeterReadHistoryFilters;
  onlyAccepted: boolean;
  paginationInput: EnergyMrPaginationInput;
  serviceId: string;
};

export const EnergyMrMeterReadSource = {
  MeterReadSourceCustomerApp: 'METER_READ_SOURCE_CUSTOMER_APP',
  MeterReadSourceCustomerEmail: 'METER_READ_SOURCE_CUSTOMER_EMAIL',
  MeterReadSourceCustomerIvr: 'METER_READ_SOURCE_CUSTOMER_IVR',
  MeterReadSourceCustomerTelephone: 'METER_READ_SOURCE_CUSTOMER_TELEPHONE',
  MeterReadSourceCustomerWeb: 'METER_READ_SOURCE_CUSTOMER_WEB',
  MeterReadSourceEngineer: 'METER_READ_SOURCE_ENGINEER',
  MeterReadSourceSmartMeter: 'METER_READ_SOURCE_SMART_METER',
  MeterReadSourceUnknown: 'METER_READ_SOURCE_UNKNOWN'
} as const;

export type EnergyMrMeterReadSource = typeof EnergyMrMeterReadSource[keyof typeof EnergyMrMeterReadSource];
export const EnergyMrMeterStatus = {
  Ended: 'Ended',
  Live: 'Live',
  Pending: 'Pending'
} as const;

/**
 * These values are in mixed case: 'Live' here is not equal to the 'LIVE' of `ServiceStatus`, so
 * the constants of one can't stand in for the other.
 */
export type EnergyMrMeterStatus = typeof EnergyMrMeterStatus[keyof typeof EnergyMrMeterStatus];
export type EnergyMrPaginationInput = {
  size: number;
  token?: string | null | undefined;
};

/**
 * `value` is text, so a reading such as '00123' keeps its leading zeros on the way to the server.
 */
export type EnergyMrRegisterReadingInput = {
  registerId: string;
  value: string;
};

/**
 * Takes one `reading` for the whole meter, unlike `EnergyMrSubmitMeterReadingInput`, which takes a
 * list with one entry per register.
 */
export type EnergyMrSubmitFitMeterReadingInput = {
  force: boolean;
  meterSerialNumber: string;
  readDate: string;
  reading: string;
  serviceId: string;
  source: EnergyMrMeterReadSource;
};

/**
 * A meter with two registers sends two entries in `registerReading`, each with its own
 * `registerId`. `force` is required, so a caller must state false explicitly for an ordinary
 * submission.
 */
export type EnergyMrSubmitMeterReadingInput = {
  force: boolean;
  meterSerialNumber: string;
  readDate: string;
  registerReading: Array<EnergyMrRegisterReadingInput>;
  serviceId: string;
  source: EnergyMrMeterReadSource;
};

export const FinancePaymentMethodType = {
  OpenBanking: 'OPEN_BANKING'
} as const;

export type FinancePaymentMethodType = typeof FinancePaymentMethodType[keyof typeof FinancePaymentMethodType];
export const FixedLineMyServicesServiceStatus = {
  Ceased: 'CEASED',
  Live: 'LIVE',
  Pending: 'PENDING'
} as const;

/**
 * 'LIVE' is a member of this union and of `ServiceStatus`, so that literal fits both, but 'CEASED'
 * and 'PENDING' don't exist there. A fixed-line status therefore needs a mapping before it is used
 * as a `ServiceStatus`.
 */
export type FixedLineMyServicesServiceStatus = typeof FixedLineMyServicesServiceStatus[keyof typeof FixedLineMyServicesServiceStatus];
export const InsuranceProduct = {
  Boiler: 'BOILER',
  HomeBuilding: 'HOME_BUILDING',
  HomeBuildingContents: 'HOME_BUILDING_CONTENTS',
  HomeContents: 'HOME_CONTENTS',
  Ostrana: 'OSTRANA',
  Unknown: 'UNKNOWN',
  Velmont: 'VELMONT'
} as const;

export type InsuranceProduct = typeof InsuranceProduct[keyof typeof InsuranceProduct];
/**
 * The flag is negative: `disableReminder: true` means no reminder, so a switch that reads "remind
 * me" has to be inverted. `period` must be given in either case.
 */
export type MeterReadingReminderPreferencesInput = {
  disableReminder: boolean;
  period: number;
};

export const PaymentCardScheme = {
  Mastercard: 'MASTERCARD',
  Visa: 'VISA'
} as const;

export type PaymentCardScheme = typeof PaymentCardScheme[keyof typeof PaymentCardScheme];
/** How a customer pays for bills */
export const PaymentMethod = {
  PaymentMethodCash: 'PAYMENT_METHOD_CASH',
  PaymentMethodDirectDebit: 'PAYMENT_METHOD_DIRECT_DEBIT',
  PaymentMethodUnspecified: 'PAYMENT_METHOD_UNSPECIFIED'
} as const;

export type PaymentMethod = typeof PaymentMethod[keyof typeof PaymentMethod];
/**
 * Wraps the amount in an object, so £12.34 is sent as `{ value: 1234 }` and not as a bare number.
 * The type is a plain `number` and doesn't reject fractions.
 */
export type PenceInput = {
  /** Whole pence */
  value: number;
};

export const RequestStatus = {
  Done: 'DONE',
  Failed: 'FAILED'
} as const;

export type RequestStatus = typeof RequestStatus[keyof typeof RequestStatus];
export const SearchEngine = {
  ElasticSearch: 'ELASTIC_SEARCH',
  Google: 'GOOGLE'
} as const;

export type SearchEngine = typeof SearchEngine[keyof typeof SearchEngine];
export const ServiceName = {
  BoilerInsurance: 'BOILER_INSURANCE',
  Broadband: 'BROADBAND',
  Cashback: 'CASHBACK',
  Electricity: 'ELECTRICITY',
  FeedInTariff: 'FEED_IN_TARIFF',
  Gas: 'GAS',
  HomeInsurance: 'HOME_INSURANCE',
  HomePhone: 'HOME_PHONE',
  Mobile: 'MOBILE',
  OstranaInsurance: 'OSTRANA_INSURANCE',
  VelmontInsurance: 'VELMONT_INSURANCE'
} as const;

export type ServiceName = typeof ServiceName[keyof typeof ServiceName];
export const ServiceStatus = {
  Ended: 'ENDED',
  InProgress: 'IN_PROGRESS',
  Live: 'LIVE',
  None: 'NONE'
} as const;

export type ServiceStatus = typeof ServiceStatus[keyof typeof ServiceStatus];
/**
 * Coarser than `ServiceName`: electricity and gas have names of their own there, while the type
 * has one 'ENERGY'. Some strings agree, such as 'BROADBAND', but others don't: the name is
 * 'HOME_PHONE' and the type 'HOMEPHONE'. Don't compare a name with a type directly.
 */
export const ServiceType = {
  Broadband: 'BROADBAND',
  Cashback: 'CASHBACK',
  Energy: 'ENERGY',
  Homephone: 'HOMEPHONE',
  Insurance: 'INSURANCE',
  Mobile: 'MOBILE'
} as const;

export type ServiceType = typeof ServiceType[keyof typeof ServiceType];
export const SupportArticleContentTheme = {
  Dark: 'DARK',
  Light: 'LIGHT'
} as const;

export type SupportArticleContentTheme = typeof SupportArticleContentTheme[keyof typeof SupportArticleContentTheme];
export type SupportEmailAttachmentInput = {
  fileName: string;
  mimeType: string;
  reference: string;
};

/**
 * `attachments` can't be left out: a message without files passes an empty array. The type doesn't
 * tie the list to `topic.allowAttachments`, so the two have to be kept consistent by the code that
 * builds the input.
 */
export type SupportEmailInput = {
  attachments: Array<SupportEmailAttachmentInput>;
  message: string;
  subject: SupportEmailSubjectInput;
  topic: SupportEmailTopicInput;
};

export type SupportEmailSubjectInput = {
  emailBackoffice: string;
  id: string;
  value: string;
};

/**
 * Has every field of `SupportEmailSubjectInput` plus `allowAttachments`. As TypeScript compares
 * structure, a topic held in a variable also passes as a subject, and the compiler won't notice
 * that mix-up.
 */
export type SupportEmailTopicInput = {
  allowAttachments: boolean;
  emailBackoffice: string;
  id: string;
  value: string;
};

export const TrackingEventName = {
  FeedbackModalViewed: 'FEEDBACK_MODAL_VIEWED'
} as const;

export type TrackingEventName = typeof TrackingEventName[keyof typeof TrackingEventName];
export const TrackingEventOrigin = {
  MyAccount: 'MY_ACCOUNT'
} as const;

export type TrackingEventOrigin = typeof TrackingEventOrigin[keyof typeof TrackingEventOrigin];
