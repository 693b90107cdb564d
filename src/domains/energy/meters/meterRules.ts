import { EnergyMrMeterStatus } from '@/core/graphql/schema.generated';
import { dayCount, formatShortDate, secondsOfDate } from '@/components/formatters';
import type { MeterFragment } from './meters.generated';

export type EnergyMRMeter = MeterFragment;

/** The one register of a feed-in-tariff meter. */
export const FIT_METER = 'FIT_METER';

const meterNames = {
  EnergyMRGasMeter: 'gas',
  EnergyMRElectricityMeter: 'electricity',
  EnergyMRFitMeter: 'feed-In tariff (FIT)',
};

export const isFit = (meter: EnergyMRMeter) => meter.__typename === 'EnergyMRFitMeter';

export const getLatestRead = (meter: EnergyMRMeter) =>
  meter.__typename === 'EnergyMRFitMeter' ? meter.latestFitRead : meter.latestRead;

const capitalise = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

/** The name of a meter's fuel. */
export const getMeterTypeText = ({ __typename }: EnergyMRMeter, capitalised = false) =>
  capitalised ? capitalise(meterNames[__typename]) : meterNames[__typename];

export const formatAddress = (parts: readonly (string | null | undefined)[], separator = ', ') =>
  parts.flatMap((part) => part?.trim() || []).join(separator);

export const formatMeterAddress = ({ address }: Pick<EnergyMRMeter, 'address'>) =>
  address
    ? formatAddress([
        address.addressLine1,
        address.addressLine2,
        address.addressLine3,
        address.town,
        address.postcode,
      ])
    : '';

/** The meters at one address. */
export type EnergyMeterGroup = { formattedAddress: string; meters: EnergyMRMeter[] };

/**
 * Groups meters by the number of the property (UPRN) or, without one, by the address, whatever its spelling. Groups
 * with short numbers come first, in ascending order.
 */
export function groupMetersByAddress(meters: readonly (EnergyMRMeter | null)[]) {
  const groups: Record<string, EnergyMeterGroup> = {};
  for (const meter of meters) {
    if (!meter?.address) continue;
    const formattedAddress = formatMeterAddress(meter);
    const key = meter.address.uprn || formattedAddress.toLowerCase().replace(/[ ,]/g, '');
    (groups[key] ??= { formattedAddress, meters: [] }).meters.push(meter);
  }
  return Object.values(groups);
}

/** The state of a meter around the end of its supply. */
export const SupplyEndDateState = { ACTIVE: 'active', HIDE: 'hide', INACTIVE: 'inactive' } as const;

/** After the end of its supply, a meter takes a last reading for a few days, and is shown for a month. */
export function getMeterSEDState(endDate?: string | null, lastReadDate?: string | null) {
  if (!endDate || lastReadDate === null) return SupplyEndDateState.ACTIVE;
  const days = dayCount() - dayCount(secondsOfDate(endDate));
  if (days > 30) return SupplyEndDateState.HIDE;
  if (days < 0) return SupplyEndDateState.ACTIVE;
  const isFinalReadThere = lastReadDate !== undefined && lastReadDate >= endDate;
  return days > 5 || isFinalReadThere ? SupplyEndDateState.INACTIVE : SupplyEndDateState.ACTIVE;
}

export const getSupplyState = (meter: EnergyMRMeter) =>
  getMeterSEDState(meter.endDate, getLatestRead(meter)?.readDate);

/** Whether the supplier still gathers the meter's data. Without its dials, the app can't take a reading. */
export const isIncomplete = (meter: EnergyMRMeter) =>
  meter.status === EnergyMrMeterStatus.Pending ||
  (!isFit(meter) && !(meter.registers.length > 0 && meter.registers.every(({ noOfDials }) => noOfDials > 0)));

/** Whether the supplier takes readings of a meter. */
export const takesReadings = (meter: EnergyMRMeter) =>
  getSupplyState(meter) === SupplyEndDateState.ACTIVE &&
  meter.status === EnergyMrMeterStatus.Live &&
  !isIncomplete(meter);

/** The meters that have a history of readings. */
export const getValidHistoryMeters = (meters: readonly EnergyMRMeter[] = []) =>
  meters.filter(
    (meter) => !isFit(meter) && meter.status !== EnergyMrMeterStatus.Pending && meter.meterId !== '',
  );

/** The notice about a meter, if there is one. */
export function getMeterAlert(meter: EnergyMRMeter) {
  if (isIncomplete(meter)) {
    const text = `We’re still gathering the data for your ${getMeterTypeText(meter)} meter.`;
    return { variant: 'info', text } as const;
  }
  if (!getLatestRead(meter) && takesReadings(meter)) {
    return { variant: 'warning', text: 'Please provide a meter reading' } as const;
  }
  const hasEnded = meter.endDate && dayCount() >= dayCount(secondsOfDate(meter.endDate));
  if (!hasEnded) return undefined;
  return { variant: 'info', text: `This service ended on ${formatShortDate(meter.endDate!)}` } as const;
}

export function getReadDateText(readDate?: string | null) {
  if (!readDate) return 'Please provide a reading';
  const daysAgo = dayCount() - dayCount(secondsOfDate(readDate));
  return ['Today', 'Yesterday'][daysAgo] ?? formatShortDate(readDate);
}
