import { defineAction } from '@/core/actions';
import { client } from '@/core/graphql/client';
import { Refusal } from '@/core/graphql/isRefused';
import { EnergyMrMeterReadSource } from '@/core/graphql/schema.generated';
import { dayCount, secondsOfDate } from '@/components/formatters';
import { type EnergyMRMeter, FIT_METER, getLatestRead } from '../meters/meterRules';
import { EnergyMrAccountMetersDocument } from '../meters/meters.generated';
import {
  EnergyMrSubmitFitMeterReadingDocument,
  EnergyMrSubmitMeterReadingDocument,
} from './reading.generated';
import { mapRegisterReadings } from './readingRules';

export type MeterReading = {
  meterSerialNumber: string;
  serviceId: string;
  readDate: string;
  /** The digits of each register. */
  registerReading: { registerId: string; value: string }[];
};

/** Whether the server's latest reading of a meter is this one. */
export function isLatestReading(meter: EnergyMRMeter, { readDate, registerReading }: MeterReading) {
  const latest = getLatestRead(meter);
  const registers = mapRegisterReadings(meter);
  return (
    dayCount(secondsOfDate(latest?.readDate ?? '1970-01-01')) >= dayCount(secondsOfDate(readDate)) &&
    registerReading.every(
      ({ registerId, value }) =>
        Number(registers.find(({ id }) => id === registerId)?.actualValue) === Number(value),
    )
  );
}

async function submit({ registerReading, ...about }: MeterReading) {
  const input = { ...about, force: true, source: EnergyMrMeterReadSource.MeterReadSourceCustomerApp };
  const [first] = registerReading;
  if (first?.registerId === FIT_METER) {
    const { data } = await client.mutate({
      mutation: EnergyMrSubmitFitMeterReadingDocument,
      variables: { input: { ...input, reading: first.value } },
    });
    return data?.energyMRSubmitFitMeterReading?.success;
  }
  const { data } = await client.mutate({
    mutation: EnergyMrSubmitMeterReadingDocument,
    variables: { input: { ...input, registerReading } },
  });
  return data?.energyMRSubmitMeterReading?.success;
}

/** Sends a reading. Its subject is the meter's serial number. */
export const meterReading = defineAction({
  async send(reading: MeterReading) {
    if (!(await submit(reading))) throw new Refusal('The reading was not taken');
    return reading;
  },
  async check(reading) {
    const { data } = await client.query({
      query: EnergyMrAccountMetersDocument,
      fetchPolicy: 'network-only',
    });
    const meter = data?.energyMRAccountMeters?.find(
      (one) => one?.meterSerialNumber === reading.meterSerialNumber,
    );
    return meter && isLatestReading(meter, reading) ? reading : undefined;
  },
});
