/*
 * Derives the top-up types from the query's result and holds the rules for presenting one: its
 * label, how it was paid and whether a fee applies.
 */
import { CbcTopupType } from '@/core/graphql/schema.generated';
import type { CbcGetTopupDetailsQuery } from './topUpTransaction.generated';

export type TopUp = NonNullable<CbcGetTopupDetailsQuery['transaction']>;
type PaymentDetails = TopUp['paymentDetails'];
export type CardPaymentDetails = Extract<PaymentDetails, { cardScheme: string }>;
export type BankPaymentDetails = Extract<PaymentDetails, { bankName: string }>;

/**
 * Partial, so looking up a type without an entry gives undefined and the caller needs a fallback.
 */
export const TopupLabels: Partial<Record<string, string>> = {
  [CbcTopupType.AdhocTopup]: 'Manual top-up',
  [CbcTopupType.Invalid]: 'Unknown top-up',
  [CbcTopupType.LowBalanceTopup]: 'Low balance auto top-up',
  [CbcTopupType.ScheduledTopup]: 'Scheduled top-up',
};

/**
 * Tells the shapes apart by a field that only the card shape has, so the query must keep selecting
 * `cardScheme`.
 */
export const isCardPayment = (details: PaymentDetails): details is CardPaymentDetails =>
  'cardScheme' in details;
export const isOpenBankingPayment = (details: PaymentDetails): details is BankPaymentDetails =>
  'bankName' in details;

/** The fee is null until the API has calculated it, some time after the top-up. */
export const isTopupFeeCalculated = (feeInPence: number | null): feeInPence is number => feeInPence !== null;
/**
 * False for null as well as for 0, so it doesn't tell "no fee" from "not known yet". A fee of 50
 * gives true.
 */
export const hasTopupFee = (feeInPence: number | null): feeInPence is number =>
  isTopupFeeCalculated(feeInPence) && feeInPence > 0;

/** Turns DEBIT into Debit. */
export const formatLabel = (text: string) => text.slice(0, 1).toUpperCase() + text.slice(1).toLowerCase();
