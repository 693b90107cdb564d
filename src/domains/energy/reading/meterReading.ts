import { confirmed } from '@/core/graphql/changes';
import { client } from '@/core/graphql/client';
import { EnergyMrMeterReadSource } from '@/core/graphql/schema.generated';
import { useNavigation } from '@/core/navigation';
import { now } from '@/core/platform/clock';
import { defineAction, tellOutcome, useAction, useJustSaved } from '@/components/actions';
import { dayCount, secondsOfDate } from '@/components/formatters';
import { useMeterReadContexts, useTrackMeterReadSubmitted } from '../analytics';
import { type EnergyMRMeter, FIT_METER, getLatestRead } from '../meters/meterRules';
import { EnergyMrAccountMetersDocument } from '../meters/meters.generated';
import { EnergyRoutes } from '../routeNames';
import { useSubmitReadingForm } from '../state';
import {
  EnergyMrSubmitFitMeterReadingDocument,
  EnergyMrSubmitMeterReadingDocument,
} from './reading.generated';
import { type MappedRegister, mapRegisterReadings } from './readingRules';

const DAY = 86_400_000;

type MeterReading = {
  meterSerialNumber: string;
  serviceId: string;
  readDate: string;
  /** The digits of each register. */
  registerReading: { registerId: string; value: string }[];
};

/** Whether the server's latest reading of a meter is this one. */
function isLatestReading(meter: EnergyMRMeter, { readDate, registerReading }: MeterReading) {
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
const meterReading = defineAction({
  async send(reading: MeterReading) {
    confirmed(await submit(reading));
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
  onUntold: tellOutcome('your meter reading was sent'),
});

/** Sends a reading, and opens the screen with its outcome. */
export function useSubmitReading(meter: EnergyMRMeter, registers: readonly MappedRegister[]) {
  const [{ readingDate, values }] = useSubmitReadingForm();
  const { run, isRunning } = useReadingOutcome(meter);
  const trackSubmitted = useTrackMeterReadSubmitted();
  const getContexts = useMeterReadContexts();
  const { meterSerialNumber, serviceId } = meter;

  const submit = () => {
    trackSubmitted({ read_value: registers.map(({ actualValue }) => actualValue ?? '') }, getContexts());
    // A reading that was left for a day or longer is dated when it is sent.
    const readDate = now() - readingDate < DAY ? readingDate : now();
    const registerReading = registers.map(({ id }) => ({ registerId: id, value: values[id]! }));
    run({ meterSerialNumber, serviceId, readDate: new Date(readDate).toISOString(), registerReading });
  };
  return { submit, isSending: isRunning };
}

/** Opens the screen with the outcome of a meter's reading. The customer stays until it is known. */
export function useReadingOutcome(meter?: EnergyMRMeter) {
  const { navigate, replaceSteps } = useNavigation();
  return useAction(meterReading, meter?.meterSerialNumber ?? '', {
    leaving: 'held',
    // No way back leads to the digits. After a failure they stay for a retry.
    onDone: () => replaceSteps(EnergyRoutes.EnterReading, EnergyRoutes.CompleteReading, { success: true }),
    onFailed: () => navigate(EnergyRoutes.CompleteReading, { success: false }),
  });
}

/** A meter with the reading that the customer has just sent, until the server lists it. */
export function useMeterWithNewReading(meter: EnergyMRMeter): EnergyMRMeter {
  const reading = useJustSaved(meterReading, meter.meterSerialNumber, (sent) => isLatestReading(meter, sent));
  if (!reading) return meter;
  const { readDate, registerReading } = reading;
  if (meter.__typename === 'EnergyMRFitMeter') {
    const registerValue = registerReading[0]!.value;
    return { ...meter, latestFitRead: { __typename: 'EnergyMRFitMeterReading', readDate, registerValue } };
  }
  const latestRead = {
    __typename: 'EnergyMRMeterReading' as const,
    readDate,
    registerReading,
    isEstimated: false,
  };
  return { ...meter, latestRead, latestActualRead: latestRead };
}
