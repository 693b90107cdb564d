/*
 * Builds the analytics entities that describe a meter and a reading. The hooks gather the account,
 * the selected meter and the form while rendering, and return functions that build the entities
 * when an event is sent.
 */
import { useAccount } from '@/core/session/state/account';
import { formatShortDate } from '@/components/formatters';
import { meterReadServiceEntity, meterReadSubmissionEntity } from './analytics';
import { type EnergyMRMeter, getLatestRead, getMeterTypeText } from './meters/meterRules';
import { useAddressCount, useSelectedEnergyMeter, useSubmitReadingForm } from './state';

/**
 * Gives an empty string when there is no meter or it has no reading, so the field is always text.
 */
const dateOf = (meter?: EnergyMRMeter) => {
  const readDate = meter && getLatestRead(meter)?.readDate;
  return readDate ? formatShortDate(readDate) : '';
};

/** Returns a function that builds the analytics entity of a meter, by default of the selected one. */
export function useMeterReadServiceEntity() {
  const { accountNumber } = useAccount();
  const addressCount = useAddressCount();
  const selected = useSelectedEnergyMeter();
  // Without a meter, only the account number and an empty serial number are sent, because
  // spreading undefined adds no fields.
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

/** Returns a function that builds the two entities for events about a reading. */
export function useMeterReadContexts() {
  const getService = useMeterReadServiceEntity();
  const meter = useSelectedEnergyMeter();
  const [{ values }] = useSubmitReadingForm();
  // Keys and values of one object come in the same order, so the ids in register_name line up with
  // meter_read_value by position.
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
