/*
 * Turns the flags and the source of a reading into a short label. The checks run in order of
 * weight: a rejection hides an estimate, and an estimate hides the source.
 */
import { EnergyMrMeterReadSource } from '@/core/graphql/schema.generated';
import type { EnergyMrMeterReadHistoryQuery } from './history.generated';

/**
 * The query allows null for the result, the list and its entries. `NonNullable` strips each level,
 * which leaves the type of one reading.
 */
type History = NonNullable<EnergyMrMeterReadHistoryQuery['energyMRMeterReadHistory']>;
export type HistoryRead = NonNullable<NonNullable<History['readsHistory']>[number]>;

type Judged = Pick<HistoryRead, 'isSuppressed' | 'state' | 'isEstimated' | 'source'>;

/** Whether a reading was rejected as implausible. */
export const isOutOfRange = ({ isSuppressed, state }: Pick<Judged, 'isSuppressed' | 'state'>) =>
  isSuppressed || state === 'REJECTED';

const sources: Partial<Record<EnergyMrMeterReadSource, string>> = {
  [EnergyMrMeterReadSource.MeterReadSourceSmartMeter]: 'Smart meter',
  [EnergyMrMeterReadSource.MeterReadSourceUnknown]: 'Unknown',
  [EnergyMrMeterReadSource.MeterReadSourceCustomerApp]: 'Customer',
  [EnergyMrMeterReadSource.MeterReadSourceCustomerEmail]: 'Customer',
  [EnergyMrMeterReadSource.MeterReadSourceCustomerIvr]: 'Customer',
  [EnergyMrMeterReadSource.MeterReadSourceCustomerTelephone]: 'Customer',
  [EnergyMrMeterReadSource.MeterReadSourceCustomerWeb]: 'Customer',
};

/** The label for a reading's source, or for a reading that was estimated or rejected. */
export function getMeterReadType(read: Judged) {
  // Must come first: a suppressed reading that is also estimated gets "Out of range", not
  // "Estimated".
  if (isOutOfRange(read)) return 'Out of range';
  if (read.isEstimated) return 'Estimated';
  // Sources without an entry in the partial map fall back to "Actual".
  return sources[read.source] ?? 'Actual';
}
