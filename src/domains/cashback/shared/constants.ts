import {
  CbcAutoTopupStatus,
  CbcCardStatus,
  CbcCardType,
  CbcDeclinedReason,
  CbcTransactionStatus,
  CbcTransactionType,
} from '@/core/graphql/schema.generated';
import { buildSettings } from '@/core/buildSettings';

/** A table in which each value equals its key. */
const named = <const Name extends string>(...names: Name[]) =>
  Object.fromEntries(names.map((name) => [name, name])) as { readonly [Key in Name]: Key };

export const CONTACT_URL = `${buildSettings.helpCentreUrl}/article/1ZiOC53gAPzq4MMoNoU3ib`;
export const TERMS_URL = `${buildSettings.websiteUrl}/legal/terms-conditions#w28819504259680327`;

/** The secrets of a card. */
export const CARD_DETAILS = named('PAN', 'CVV', 'PIN');

export const CASHBACK_CARD_VALIDITY = {
  ...named('LIVE', 'DEAD', 'PROCESSING', 'PENDING_UPGRADE_CONFIRMATION'),
  // The API sends it with a trailing space.
  EMPTY: 'EMPTY ',
} as const;

export const CASHBACK_CARD_TYPE = named(...Object.values(CbcCardType));

export const CASHBACK_CARD_STATUS = named(...Object.values(CbcCardStatus));

/** How thoroughly the customer's identity was checked. The wallet's limits depend on it. */
export const KYC_STATUS = named('UNKNOWN', 'SDD', 'SDD_EXPIRED', 'CDD', 'MIGRATION_EXCEPTION');

/** The labels of the tabs for the wallet's three pages. */
export const NAVIGATION_STATUS = { BALANCE: 'Balance', CARDS: 'Cards', RETAILERS: 'Retailers' } as const;

export const AUTO_TOP_UP_STATUS = named(...Object.values(CbcAutoTopupStatus));

/** Day 1 is Monday. */
export const WEEK = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday', 'Sunday'] as const;

// Other values of the API. No screen uses them yet.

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

export const AUTO_TOP_UP_TYPE = named('INVALID', 'MONTHLY', 'WEEKLY', 'FORTNIGHTLY');
export const TRANSACTION_TYPES = named(...Object.values(CbcTransactionType));
export const DECLINE_REASON = named(...Object.values(CbcDeclinedReason));
export const TRANSACTION_STATUS = named(...Object.values(CbcTransactionStatus));

/** The labels for the kinds of cashback. */
export const CASHBACK_TYPE = {
  MAGIC: buildSettings.prizeDrawCashbackType,
  GENERAL: 'General Cashback',
  RETAIL: 'Retail Cashback',
} as const;
