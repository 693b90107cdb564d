/*
 * Turns the raw fields of a card transaction into what its page shows: labels, the way of paying,
 * the reason for a decline, cashback and the colours of the status pill. The functions are pure
 * and keep no state. Values without an entry in a table get a fallback, so an unfamiliar status or
 * usage doesn't break the page.
 */
import { CbcDeclinedReason, CbcMdesWalletType, CbcTransactionStatus } from '@/core/graphql/schema.generated';
import { colors, colorsDark } from '@/design-system/tokens';
import type { KnownTransaction, WalletTransactionDetailType } from '../types';

type Status = CbcTransactionStatus | null | undefined;

export const TransactionStatusLabel: Partial<Record<string, string>> = {
  INVALID: 'Invalid',
  PENDING: 'Pending',
  APPROVED: 'Approved',
  DECLINED: 'Declined',
  REVERSED: 'Reversed',
  VOIDED: 'Voided',
  SETTLED: 'Settled',
};

const CardUsageTypesLabel: Partial<Record<string, string>> = {
  INVALID: 'Invalid',
  ONLINE: 'Online',
  CHIP_AND_PIN: 'Chip & PIN',
  CONTACTLESS: 'Contactless',
  MAGNETIC_STRIPE: 'Magnetic stripe',
  MANUALLY_ENTERED: 'Manually entered',
  OTHER: 'Other',
};

const phoneWallets: Partial<Record<string, string>> = {
  [CbcMdesWalletType.Apple]: 'Apple Pay - ',
  [CbcMdesWalletType.Google]: 'Google Pay - ',
};

/**
 * The empty fallbacks let the result be joined to a label without a check: a contactless payment
 * by Apple gives "Apple Pay - Contactless", and one without a phone wallet gives "Contactless".
 */
export const getCardUsageTypePrefix = (wallet: KnownTransaction['mdesWalletType']) =>
  phoneWallets[wallet ?? ''] ?? '';

/** How the card was used. */
export const getMethod = ({ mdesWalletType, cardUsageType }: KnownTransaction) =>
  cardUsageType && getCardUsageTypePrefix(mdesWalletType) + (CardUsageTypesLabel[cardUsageType] ?? 'Other');

/**
 * Only a lack of funds is explained. Every other reason, null included, gets the general text.
 */
export const getDeclinedDetails = (reason: KnownTransaction['declineReason']) =>
  reason === CbcDeclinedReason.InsufficientFunds
    ? {
        title: 'Insufficient funds',
        description: 'This payment was unsuccessful as there was not enough money on your card.',
      }
    : { title: 'Payment declined', description: 'This payment was unsuccessful.' };

const { Pending, Approved, Settled, Declined, Invalid, Reversed } = CbcTransactionStatus;

/**
 * Declined, reversed and invalid transactions are left out, as are those with no status, so their
 * cashback stays hidden.
 */
const WITH_CASHBACK: readonly Status[] = [Pending, Approved, Settled];

export const shouldShowCashback = ({ status }: Pick<WalletTransactionDetailType, 'status'>) =>
  WITH_CASHBACK.includes(status);

export function getCashbackLabel({ status, cashbackEarnedInPence }: KnownTransaction) {
  // Comes before the status check, since a settled refund with -15 pence would otherwise be
  // labelled as cashback earned.
  if (cashbackEarnedInPence < 0) return 'Cashback reversed';
  return status === Settled ? 'Cashback earned' : 'Estimated cashback';
}

type Earning = Pick<WalletTransactionDetailType, 'cashbackEarnedInPence' | 'amountInPence'> &
  Partial<Pick<WalletTransactionDetailType, 'cashbackEarnedPercent'>>;

/** The cashback as a whole percentage of the payment. For a payment of £0.00 it is the API's percentage. */
export function calculateCashbackPercentage({
  cashbackEarnedInPence,
  amountInPence,
  cashbackEarnedPercent,
}: Earning) {
  if (amountInPence === 0) return Math.floor(cashbackEarnedPercent ?? 0);
  // Multiplies first, since 0.29 * 100 is a little less than 29.
  return Math.floor(Math.abs((cashbackEarnedInPence * 100) / amountInPence));
}

/**
 * Drops null and empty parts before joining, so no stray commas appear: a city and a country alone
 * give "City, Country".
 */
export const formatLocation = ({
  street,
  city,
  country,
  postcode,
}: WalletTransactionDetailType['location']) => [street, city, country, postcode].filter(Boolean).join(', ');

type Family = 'red' | 'gold' | 'cyan' | 'green';

const families: Partial<Record<string, Family>> = {
  [Invalid]: 'red',
  [Declined]: 'red',
  [Pending]: 'gold',
  [Approved]: 'cyan',
  [Settled]: 'green',
  [Reversed]: 'green',
};

/**
 * A missing status, or one without an entry such as VOIDED, is shown in gold like a pending one.
 */
const familyOf = (status: Status) => families[status ?? ''] ?? 'gold';

/**
 * Builds the token's name from the family and a shade: a settled transaction gets `green50`, or
 * `green800` in the dark. A new family therefore needs the shades 50 and 900 in the light tokens,
 * and 100 and 800 in the dark ones.
 */
export const getStatusPillBackgroundColor = (status: Status, isDark = false) =>
  isDark ? colorsDark[`${familyOf(status)}800`] : colors[`${familyOf(status)}50`];

export const getStatusPillLabelColor = (status: Status, isDark = false) =>
  isDark ? colorsDark[`${familyOf(status)}100`] : colors[`${familyOf(status)}900`];
