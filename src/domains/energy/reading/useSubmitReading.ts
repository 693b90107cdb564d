import { now } from '@/core/platform/clock';
import type { EnergyMRMeter } from '../meters/meterRules';
import { useTrackMeterReadSubmitted } from '../analytics';
import { useSubmitReadingForm } from '../state';
import { useMeterReadContexts } from '../useMeterReadEntities';
import type { MappedRegister } from './readingRules';
import { useReadingOutcome } from './useReadingOutcome';

const DAY = 86_400_000;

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
