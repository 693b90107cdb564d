/*
 * Maps a KYC status to the limits that the app displays. The amounts are fixed texts in the code,
 * so they can't be used for calculations, and a changed limit needs a change here. A status
 * without an entry gets placeholders instead of an error.
 */
import { KYC_STATUS } from '../../shared/constants';

type SpendLimits = {
  name: string;
  maxBalance: string;
  maxSingleTopup: string;
  maxDailyTopup: string;
  maxMonthlyTopup: string;
  maxSingleTransaction: string;
  maxDailyATM: string;
  maxMonthlyATM: string;
};

/**
 * `Partial` makes a lookup possibly undefined, which forces the fallback below. An expired SDD
 * status, for example, still shows a maximum balance of £800 and £20 a day from an ATM, but £0 for
 * each kind of top-up.
 */
const table: Partial<Record<string, SpendLimits>> = {
  [KYC_STATUS.CDD]: {
    name: 'Full Due Diligence (FDD)',
    maxBalance: '£20,000',
    maxSingleTopup: '£10,000',
    maxDailyTopup: '£10,000',
    maxMonthlyTopup: '£35,000',
    maxSingleTransaction: '£20,000',
    maxDailyATM: '£250',
    maxMonthlyATM: '£2,500',
  },
  [KYC_STATUS.SDD]: {
    name: 'Simple Due Diligence (SDD)',
    maxBalance: '£800',
    maxSingleTopup: '£400',
    maxDailyTopup: '£400',
    maxMonthlyTopup: '£800',
    maxSingleTransaction: '£800',
    maxDailyATM: '£20',
    maxMonthlyATM: '£620',
  },
  [KYC_STATUS.SDD_EXPIRED]: {
    name: 'Simple Due Diligence Expired (SDDE)',
    maxBalance: '£800',
    maxSingleTopup: '£0',
    maxDailyTopup: '£0',
    maxMonthlyTopup: '£0',
    maxSingleTransaction: '£800',
    maxDailyATM: '£20',
    maxMonthlyATM: '£620',
  },
  [KYC_STATUS.MIGRATION_EXCEPTION]: {
    name: 'Migration',
    maxBalance: '£20,000',
    maxSingleTopup: '£0',
    maxDailyTopup: '£0',
    maxMonthlyTopup: '£0',
    maxSingleTransaction: '£20,000',
    maxDailyATM: '£250',
    maxMonthlyATM: '£2,500',
  },
};

/**
 * Used when the status is missing or not in the table. The name fits into Balance's sentence,
 * which then says "issued with unknown limits".
 */
const unknown: SpendLimits = {
  name: 'unknown',
  maxBalance: '-',
  maxSingleTopup: '-',
  maxDailyTopup: '-',
  maxMonthlyTopup: '-',
  maxSingleTransaction: '-',
  maxDailyATM: '-',
  maxMonthlyATM: '-',
};

/** The legal limits of a wallet. They depend on how thoroughly the customer's identity was checked. */
export const getSpendLimitsFromKycStatus = (kycStatus?: string | null) => table[kycStatus ?? ''] ?? unknown;
