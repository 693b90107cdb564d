import { entities, events, withData } from '@/core/analytics/events';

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

export const {
  meterReadServiceEntity,
  meterReadSubmissionEntity,
  useTrackBeginMeterReadJourneyClicked,
  useTrackMeterReadInfoPopulated,
  useTrackMeterReadSubmitted,
  useTrackMeterReadValidationDisplayed,
} = energyEvents;
