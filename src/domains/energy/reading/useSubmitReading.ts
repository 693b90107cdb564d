import { useFocusEffect, usePreventRemove } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { EnergyMrMeterReadSource } from '@/app/graphql/schema.generated';
import { useNavigation } from '@/app/navigation';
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
  const [sending, setSending] = useState<'running' | 'sent' | 'failed'>();
  const { navigate, replace } = useNavigation();
  const [submitReading] = useEnergyMrSubmitMeterReadingMutation();
  const [submitFitReading] = useEnergyMrSubmitFitMeterReadingMutation();
  const trackSubmitted = useTrackMeterReadSubmitted();
  const getContexts = useMeterReadContexts();

  // Whoever left meanwhile wouldn't learn how it ended.
  usePreventRemove(sending === 'running', () => {});
  // At once, or when the customer comes back from another tab.
  useFocusEffect(
    useCallback(() => {
      // In the place of the digits, so that nobody comes back to send them again. Those that failed are still there.
      if (sending === 'sent') replace(EnergyRoutes.CompleteReading, { success: true });
      if (sending === 'failed') {
        setSending(undefined);
        navigate(EnergyRoutes.CompleteReading, { success: false });
      }
    }, [sending, navigate, replace]),
  );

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
    setSending('running');
    trackSubmitted({ read_value: registers.map(({ actualValue }) => actualValue ?? '') }, getContexts());
    // The client has reported whatever went wrong.
    const isSent = await send().catch(() => false);
    setSending(isSent ? 'sent' : 'failed');
  }

  return { submit, isSending: sending === 'running' };
}
