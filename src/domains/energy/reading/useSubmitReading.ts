import { EnergyMrMeterReadSource } from '@/app/graphql/schema.generated';
import { FIT_METER, isFit, type EnergyMRMeter } from '../meters/meterRules';
import { useTrackMeterReadSubmitted } from '../analytics';
import { useSubmitReadingForm } from '../state';
import { useMeterReadContexts } from '../useMeterReadEntities';
import type { MappedRegister } from './readingRules';
import {
  useEnergyMrSubmitFitMeterReadingMutation,
  useEnergyMrSubmitMeterReadingMutation,
} from './reading.generated';

/** Sends the digits, once at a time. The form keeps how that went, since its screen may be gone by then. */
export function useSubmitReading(meter: EnergyMRMeter, registers: readonly MappedRegister[]) {
  const [{ readingDate, values, sending }, setForm] = useSubmitReadingForm();
  const [submitReading] = useEnergyMrSubmitMeterReadingMutation();
  const [submitFitReading] = useEnergyMrSubmitFitMeterReadingMutation();
  const trackSubmitted = useTrackMeterReadSubmitted();
  const getContexts = useMeterReadContexts();

  async function send() {
    const input = {
      force: true,
      meterSerialNumber: meter.meterSerialNumber,
      serviceId: meter.serviceId,
      readDate: readingDate.toISOString(),
      source: EnergyMrMeterReadSource.MeterReadSourceCustomerApp,
    };
    if (isFit(meter)) {
      const { data } = await submitFitReading({
        variables: { input: { ...input, reading: values[FIT_METER]! } },
      });
      return data?.energyMRSubmitFitMeterReading?.success;
    }
    const registerReading = registers.map(({ id }) => ({ registerId: id, value: values[id]! }));
    const { data } = await submitReading({ variables: { input: { ...input, registerReading } } });
    return data?.energyMRSubmitMeterReading?.success;
  }

  async function submit() {
    const note = (outcome: typeof sending) =>
      setForm((form) => (form.readingDate === readingDate ? { ...form, sending: outcome } : form));
    note('running');
    trackSubmitted({ read_value: registers.map(({ actualValue }) => actualValue ?? '') }, getContexts());
    // The client has reported whatever went wrong.
    const isSent = await send().catch(() => false);
    note(isSent ? 'sent' : 'failed');
  }

  return { submit, isSending: sending === 'running' };
}
