/*
 * Lays a reading that was just sent over the meter in a new object, and returns the meter itself
 * when there is none.
 */
import { useJustSaved } from '@/components/actions';
import type { EnergyMRMeter } from '../meters/meterRules';
import { isLatestReading, meterReading } from './meterReading';

/** A meter with the reading that the customer has just sent, until the server lists it. */
export function useMeterWithNewReading(meter: EnergyMRMeter): EnergyMRMeter {
  const reading = useJustSaved(meterReading, meter.meterSerialNumber, (sent) => isLatestReading(meter, sent));
  if (!reading) return meter;
  const { readDate, registerReading } = reading;
  if (meter.__typename === 'EnergyMRFitMeter') {
    // A feed-in meter maps to a single register, so the first entry is the whole reading.
    const registerValue = registerReading[0]!.value;
    return { ...meter, latestFitRead: { __typename: 'EnergyMRFitMeterReading', readDate, registerValue } };
  }
  // One object serves as both readings, so checkReading takes the sent value as its lower limit.
  const latestRead = {
    __typename: 'EnergyMRMeterReading' as const,
    readDate,
    registerReading,
    isEstimated: false,
  };
  return { ...meter, latestRead, latestActualRead: latestRead };
}
