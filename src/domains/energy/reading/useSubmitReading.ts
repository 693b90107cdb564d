import { usePreventRemove } from '@react-navigation/native';
import { useState } from 'react';
import { EnergyMrMeterReadSource } from '@/core/graphql/schema.generated';
import { useNavigation } from '@/core/navigation';
import { useLeadOn } from '@/components/hooks';
import { FIT_METER, isFit, type EnergyMRMeter } from '../meters/meterRules';
import { useTrackMeterReadSubmitted } from '../analytics';
import { EnergyRoutes } from '../routeNames';
import { useSubmitReadingForm } from '../state';
import { useMeterReadContexts } from '../useMeterReadEntities';
import type { MappedRegister } from './readingRules';
import {
  useEnergyMrSubmitFitMeterReadingMutation,
  useEnergyMrSubmitMeterReadingMutation,
} from './reading.generated';

/** Sends the digits, once at a time, and leads on to how that went. */
export function useSubmitReading(meter: EnergyMRMeter, registers: readonly MappedRegister[]) {
  const [{ readingDate, values }] = useSubmitReadingForm();
  const [isSending, setSending] = useState(false);
  const { navigate, replace } = useNavigation();
  const leadOn = useLeadOn();
  const [submitReading] = useEnergyMrSubmitMeterReadingMutation();
  const [submitFitReading] = useEnergyMrSubmitFitMeterReadingMutation();
  const trackSubmitted = useTrackMeterReadSubmitted();
  const getContexts = useMeterReadContexts();

  // Whoever left meanwhile wouldn't learn how it ended.
  usePreventRemove(isSending, () => {});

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
    setSending(true);
    trackSubmitted({ read_value: registers.map(({ actualValue }) => actualValue ?? '') }, getContexts());
    // The client has reported whatever went wrong.
    const isSent = await send().catch(() => false);
    // Held until the customer is back from another tab: Home's tile would pass over a screen that can be left.
    leadOn(() => {
      setSending(false);
      // In the place of the digits, so that nobody comes back to send them again. Those that failed are still there.
      leadOn(() => {
        if (isSent) replace(EnergyRoutes.CompleteReading, { success: true });
        else navigate(EnergyRoutes.CompleteReading, { success: false });
      });
    });
  }

  return { submit, isSending };
}
