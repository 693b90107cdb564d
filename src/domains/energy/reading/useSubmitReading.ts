import { now, uptime } from '@/core/platform/clock';
import type { EnergyMRMeter } from '../meters/meterRules';
import { useTrackMeterReadSubmitted } from '../analytics';
import { useSubmitReadingForm } from '../state';
import { useMeterReadContexts } from '../useMeterReadEntities';
import type { MappedRegister } from './readingRules';
import { useReadingOutcome } from './useReadingOutcome';

const DAY = 86_400_000;

/** A reading has the date on which the customer started it. If they left it for a day or longer, that of its sending. */
function readDateOf(startedAt: number) {
  const age = uptime() - startedAt;
  return new Date(now() - (age < DAY ? age : 0)).toISOString();
}

/** Sends a reading, and opens the screen with its outcome. */
export function useSubmitReading(meter: EnergyMRMeter, registers: readonly MappedRegister[]) {
  const [{ startedAt, values }] = useSubmitReadingForm();
  const { run, isRunning } = useReadingOutcome(meter);
  const trackSubmitted = useTrackMeterReadSubmitted();
  const getContexts = useMeterReadContexts();
  const { meterSerialNumber, serviceId } = meter;

  const submit = () => {
    trackSubmitted({ read_value: registers.map(({ actualValue }) => actualValue ?? '') }, getContexts());
    const registerReading = registers.map(({ id }) => ({ registerId: id, value: values[id]! }));
    run({ meterSerialNumber, serviceId, readDate: readDateOf(startedAt), registerReading });
  };
  return { submit, isSending: isRunning };
}
