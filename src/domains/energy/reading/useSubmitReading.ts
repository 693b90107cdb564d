import type { EnergyMRMeter } from '../meters/meterRules';
import { useTrackMeterReadSubmitted } from '../analytics';
import { useSubmitReadingForm } from '../state';
import { useMeterReadContexts } from '../useMeterReadEntities';
import type { MappedRegister } from './readingRules';
import { useReadingOutcome } from './useReadingOutcome';

/** Sends a reading, and opens the screen with its outcome. */
export function useSubmitReading(meter: EnergyMRMeter, registers: readonly MappedRegister[]) {
  const [{ readingDate, values }] = useSubmitReadingForm();
  const { run, isRunning } = useReadingOutcome(meter);
  const trackSubmitted = useTrackMeterReadSubmitted();
  const getContexts = useMeterReadContexts();
  const { meterSerialNumber, serviceId } = meter;

  const submit = () => {
    trackSubmitted({ read_value: registers.map(({ actualValue }) => actualValue ?? '') }, getContexts());
    const registerReading = registers.map(({ id }) => ({ registerId: id, value: values[id]! }));
    run({ meterSerialNumber, serviceId, readDate: readingDate.toISOString(), registerReading });
  };
  return { submit, isSending: isRunning };
}
