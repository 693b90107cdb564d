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

/** Sends a reading, and opens the screen with the outcome. */
export function useSubmitReading(meter: EnergyMRMeter, registers: readonly MappedRegister[]) {
  const [{ readingDate, values }] = useSubmitReadingForm();
  const [isSending, setSending] = useState(false);
  const { navigate, replace } = useNavigation();
  const leadOn = useLeadOn();
  const [submitReading] = useEnergyMrSubmitMeterReadingMutation();
  const [submitFitReading] = useEnergyMrSubmitFitMeterReadingMutation();
  const trackSubmitted = useTrackMeterReadSubmitted();
  const getContexts = useMeterReadContexts();

  // Keeps the customer on the screen until the outcome is known.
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
    // The client has already reported the error.
    const isSent = await send().catch(() => false);
    // Blocks the way back until the customer returns from another tab. Otherwise the tile on Home would close this
    // screen, and the outcome would never show.
    leadOn(() => {
      setSending(false);
      // Replaces the digits, so that the customer can't send them again. After a failure they stay for a retry.
      leadOn(() => {
        if (isSent) replace(EnergyRoutes.CompleteReading, { success: true });
        else navigate(EnergyRoutes.CompleteReading, { success: false });
      });
    });
  }

  return { submit, isSending };
}
