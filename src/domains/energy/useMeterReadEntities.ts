import { useAccount } from '@/core/session/state/account';
import { formatShortDate } from '@/components/formatters';
import { meterReadServiceEntity, meterReadSubmissionEntity } from './analytics';
import { type EnergyMRMeter, getLatestRead, getMeterTypeText } from './meters/meterRules';
import { useAddressCount, useSelectedEnergyMeter, useSubmitReadingForm } from './state';

const dateOf = (meter?: EnergyMRMeter) => {
  const readDate = meter && getLatestRead(meter)?.readDate;
  return readDate ? formatShortDate(readDate) : '';
};

/** Tells the analysts which meter an event is about: the chosen one, or one that is being chosen. */
export function useMeterReadServiceEntity() {
  const { accountNumber } = useAccount();
  const addressCount = useAddressCount();
  const selected = useSelectedEnergyMeter();
  return (meter = selected) =>
    meterReadServiceEntity({
      account_number: accountNumber,
      meter_serial_number: meter?.meterSerialNumber ?? '',
      ...(meter && {
        property_address_count: addressCount,
        meter_type: meter.isSmart ? 'Smart' : 'Non-smart',
        fuel_type: getMeterTypeText(meter, true),
        last_reading_date: dateOf(meter),
      }),
    });
}

/** The two entities that go with everything about a reading. */
export function useMeterReadContexts() {
  const getService = useMeterReadServiceEntity();
  const meter = useSelectedEnergyMeter();
  const [{ values }] = useSubmitReadingForm();
  return () => ({
    contexts: [
      getService(),
      meterReadSubmissionEntity({
        register_count: Object.keys(values).length,
        register_name: Object.keys(values),
        meter_read_value: Object.values(values),
        read_date: dateOf(meter),
      }),
    ],
  });
}
