/*
 * Defines the analytics events and entities of the meter reading journey and builds the entities
 * from the app's current state. The hooks read the account, the addresses, the selected meter and
 * the form while rendering, and return functions that assemble the data when an event is sent.
 * `useMeterReadContexts` builds on `useMeterReadServiceEntity`, so a reading event carries the
 * meter and the digits together.
 */
import { entities, events, withData } from '@/core/analytics/events';
import { useAccount } from '@/core/session/state/account';
import { formatShortDate } from '@/components/formatters';
import { type EnergyMRMeter, getLatestRead, getMeterTypeText } from './meters/meterRules';
import { useAddressCount, useSelectedEnergyMeter, useSubmitReadingForm } from './state';

const METER_READS = 'ro.zo.va.energy-platform.kelt';

export const energyEvents = {
  ...events(METER_READS, {
    begin_meter_read_journey_clicked: '1-0-1',
    meter_read_info_populated: '1-0-1',
    meter_read_submitted: withData<{ read_value: string[] }>('1-0-1'),
    meter_read_validation_displayed: withData<{
      error_type: string;
      error_description: string;
      register_name: string;
      read_value: string;
      last_read_value?: string;
    }>('1-0-3'),
  }),
  ...entities(METER_READS, {
    meter_read_service: withData<{
      account_number: string;
      property_address_count?: number;
      meter_type?: 'Smart' | 'Non-smart';
      fuel_type?: string;
      last_reading_date?: string;
      meter_serial_number: string;
    }>('1-0-2'),
    meter_read_submission: withData<{
      register_count: number;
      register_name: string[];
      meter_read_value: string[];
      read_date: string;
    }>('1-0-1'),
  }),
};

/**
 * These names follow from the keys above: `meter_read_submitted` gives
 * `useTrackMeterReadSubmitted`. Renaming a key therefore also changes the name to take out here.
 */
export const {
  useTrackBeginMeterReadJourneyClicked,
  useTrackMeterReadInfoPopulated,
  useTrackMeterReadSubmitted,
  useTrackMeterReadValidationDisplayed,
} = energyEvents;
const { meterReadServiceEntity, meterReadSubmissionEntity } = energyEvents;

/**
 * Gives an empty string both without a meter and for a meter without a latest reading, so the
 * field stays a string.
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
  // The default applies when the argument is left out or undefined. If no meter is selected
  // either, the entity keeps its two required fields, with an empty serial number, and leaves out
  // the optional ones.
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
  // Names and values are parallel lists, because `Object.keys` and `Object.values` go through an
  // object in the same order. The form values { '01': '00100', '02': '00200' } give a count of 2,
  // the names ['01', '02'] and the values ['00100', '00200'].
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
