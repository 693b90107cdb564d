import { CbcAutoTopupStatus, CbcCardStatus, CbcCardType } from '@/core/graphql/schema.generated';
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
