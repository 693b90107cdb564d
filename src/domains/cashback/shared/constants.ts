import { buildSettings } from '@/core/buildSettings';

/** A table in which each value equals its key. */
const named = <const Name extends string>(...names: Name[]) =>
  Object.fromEntries(names.map((name) => [name, name])) as { readonly [Key in Name]: Key };

export type ValueOf<Table> = Table[keyof Table];

export const CONTACT_URL = `${buildSettings.helpCentreUrl}/article/1ZiOC53gAPzq4MMoNoU3ib`;
export const TERMS_URL = `${buildSettings.websiteUrl}/legal/terms-conditions#w28819504259680327`;

/** Which secret of a card a screen shows. */
export const CARD_DETAILS = named('PAN', 'CVV', 'PIN');

export const CASHBACK_CARD_VALIDITY = {
  ...named('LIVE', 'DEAD', 'PROCESSING', 'PENDING_UPGRADE_CONFIRMATION'),
  // The API sends it with the blank.
  EMPTY: 'EMPTY ',
} as const;

export const CASHBACK_CARD_TYPE = named('INVALID', 'PHYSICAL', 'VIRTUAL');

/** Two of them are misspelt in the API too. */
export const CASHBACK_CARD_STATUS = named(
  'ACTIVE',
  'ENDED',
  'PIN_TRIES_EXCEEDED',
  'INACTIVE',
  'EXPIRED',
  'LOST',
  'STOLEN',
  'CARD_HOLDER_CLOSED',
  'ISSUER_CANCELLED',
  'FRADULENT_USE',
  'DORMANT',
  'PENDING_BREAKAGE',
  'PENDING_CLOSURE',
  'FRAUD_TYPE_1',
  'DUPLICATE_CARD',
  'SUSPEND',
  'CARD_RETURNED',
  'WATCH',
  'OTHER_RETURNED',
  'FRAUD_TYPE_2',
  'BANKRUPT',
  'CANCELLED',
  'NO_RENEWAL',
  'DECEASED',
  'PENDING_INVESTIGATION',
  'BLOCK',
  'REFER_TO_ISSUER',
  'DELIQUENT',
  'RESTRICTED_CARD',
  'PICK_UP',
  'LOST_IN_TRANSIT',
  'IN_PROVISIONING',
);

/** How well the issuer knows the customer, which decides what the wallet may hold. */
export const KYC_STATUS = named('UNKNOWN', 'SDD', 'SDD_EXPIRED', 'CDD', 'MIGRATION_EXCEPTION');

export const ID_CHECK_STATUS = named('UNKNOWN', 'PASSED', 'FAILED', 'IN_PROGRESS');
export const ID_CHECK_FAIL_REASON = named('UNKNOWN', 'AUTOMATED_CHECK_FAIL', 'DOCUMENT_CHECK_FAIL');
export const ID_CHECK_FAIL_DESCRIPTION = named(
  'DATA_COMPARISON_FAIL',
  'DATA_VALIDATION_FAIL',
  'AGE_VALIDATION_FAIL',
  'IMAGE_INTEGRITY_INCORRECT',
  'VISUAL_AUTHENTICITY_INCORRECT',
  'DATA_INCONSISTENT',
  'POLICE_RECORDED_FAIL',
  'COMPROMISED_DOCUMENT',
);

export const OWNERSHIP_CHECK_STATUS = ID_CHECK_STATUS;
export const OWNERSHIP_CHECK_FAIL_REASON = named(
  'UNKNOWN',
  'AUTOMATED_CHECK_FAIL',
  'FACIAL_RECOGNITION_CHECK_FAIL',
);
export const OWNERSHIP_CHECK_FAIL_DESCRIPTION = ID_CHECK_FAIL_DESCRIPTION;

/** The wallet's three pages, by the words on their buttons. */
export const NAVIGATION_STATUS = { BALANCE: 'Balance', CARDS: 'Cards', RETAILERS: 'Retailers' } as const;

export const PAYMENT_CARD_SCHEMES = { MASTERCARD: 'mastercard', VISA: 'visa' } as const;

export const AUTO_TOP_UP_TYPE = named('INVALID', 'MONTHLY', 'WEEKLY', 'FORTNIGHTLY');
export const AUTO_TOP_UP_STATUS = named('ENABLED', 'DISABLED', 'INVALID', 'CANCELLED');

export const TRANSACTION_TYPES = named('AUTHORIZATION', 'SETTLEMENT', 'FEE', 'LOAD', 'UNLOAD');
export const DECLINE_REASON = named('INVALID', 'INSUFFICIENT_FUNDS', 'OTHER');
export const TRANSACTION_STATUS = named(
  'INVALID',
  'PENDING',
  'APPROVED',
  'DECLINED',
  'REVERSED',
  'VOIDED',
  'SETTLED',
);

/** Names for the display. */
export const CASHBACK_TYPE = {
  MAGIC: buildSettings.prizeDrawCashbackType,
  GENERAL: 'General Cashback',
  RETAIL: 'Retail Cashback',
} as const;

/** Day 1 is Monday. */
export const WEEK = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday', 'Sunday'] as const;
