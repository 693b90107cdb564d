import { CbcDeclinedReason, CbcMdesWalletType, CbcTransactionStatus } from '@/app/graphql/schema.generated';
import { colors, colorsDark } from '@/design-system/tokens';
import type { CbcGetTransactionDetailsQuery } from '../../transaction.generated';

export type TransactionRecord = NonNullable<CbcGetTransactionDetailsQuery['transaction']>;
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

export const getCardUsageTypePrefix = (wallet: TransactionRecord['mdesWalletType']) =>
  phoneWallets[wallet ?? ''] ?? '';

/** How the card was used. */
export const getMethod = ({ mdesWalletType, cardUsageType }: TransactionRecord) =>
  cardUsageType && getCardUsageTypePrefix(mdesWalletType) + (CardUsageTypesLabel[cardUsageType] ?? 'Other');

export const getDeclinedDetails = (reason: TransactionRecord['declineReason']) =>
  reason === CbcDeclinedReason.InsufficientFunds
    ? {
        title: 'Insufficient funds',
        description: 'This payment was unsuccessful as there was not enough money on your card.',
      }
    : { title: 'Payment declined', description: 'This payment was unsuccessful.' };

const { Pending, Approved, Settled, Declined, Invalid, Reversed } = CbcTransactionStatus;

const WITH_CASHBACK: readonly Status[] = [Pending, Approved, Settled];

export const shouldShowCashback = ({ status }: Pick<TransactionRecord, 'status'>) =>
  WITH_CASHBACK.includes(status);

export function getCashbackLabel({ status, cashbackEarnedInPence }: TransactionRecord) {
  if (cashbackEarnedInPence < 0) return 'Cashback reversed';
  return status === Settled ? 'Cashback earned' : 'Estimated cashback';
}

/** The share of a payment that came back, in whole percent. */
export function calculateCashbackPercentage({
  cashbackEarnedInPence,
  amountInPence,
}: Pick<TransactionRecord, 'cashbackEarnedInPence' | 'amountInPence'>) {
  if (amountInPence === 0) return 0;
  // Dividing first would make 28 % of 29 pence in a pound.
  return Math.floor(Math.abs((cashbackEarnedInPence * 100) / amountInPence));
}

export const formatLocation = ({ street, city, country, postcode }: TransactionRecord['location']) =>
  [street, city, country, postcode].filter(Boolean).join(', ');

type Family = 'red' | 'gold' | 'cyan' | 'green';

const families: Partial<Record<string, Family>> = {
  [Invalid]: 'red',
  [Declined]: 'red',
  [Pending]: 'gold',
  [Approved]: 'cyan',
  [Settled]: 'green',
  [Reversed]: 'green',
};

const familyOf = (status: Status) => families[status ?? Invalid] ?? 'gold';

export const getStatusPillBackgroundColor = (status: Status, isDark = false) =>
  isDark ? colorsDark[`${familyOf(status)}800`] : colors[`${familyOf(status)}50`];

export const getStatusPillLabelColor = (status: Status, isDark = false) =>
  isDark ? colorsDark[`${familyOf(status)}100`] : colors[`${familyOf(status)}900`];
