/*
 * Names a register above its digits and adds its last readings for comparison. FIT meters get the
 * name alone. On confirmation the name is body text instead of a heading, and the last actual
 * reading is left out.
 */
import { View } from 'react-native';
import { formatShortDate } from '@/components/formatters';
import { Typography } from '@/design-system/first';
import { type EnergyMRMeter, isFit } from '../meters/meterRules';
import { getMeterLabelText, isEstimated, type MappedRegister, parseReadingValueLength } from './readingRules';

type Props = { register: MappedRegister; meter: EnergyMRMeter; isSendingForm: boolean };

/** The name of a register, with its last readings. */
export function EnterMeterReadingRegisterLabel({ register, meter, isSendingForm }: Props) {
  // Here actualValue goes with the meter's latest actual reading and value with its latest one, so
  // each must keep its own date. Both are fitted to the number of dials before they are shown.
  const { value, actualValue, noOfDials } = register;
  return (
    <View>
      <Typography variant={isSendingForm ? 'body' : 'h4'} role={isSendingForm ? undefined : 'heading'}>
        {getMeterLabelText(meter, register)}
      </Typography>
      {!isSendingForm && !isFit(meter) && actualValue && (
        <PastReading
          title="Last actual reading:"
          value={parseReadingValueLength(actualValue, noOfDials)}
          date={meter.latestActualRead?.readDate}
        />
      )}
      {!isFit(meter) && isEstimated(meter) && value && (
        <PastReading
          title="Last estimated reading:"
          value={parseReadingValueLength(value, noOfDials)}
          date={meter.latestRead?.readDate}
        />
      )}
    </View>
  );
}

/**
 * Without a date the line ends after the value, so a reading of unknown date can still be shown.
 */
const PastReading = ({ title, value, date }: { title: string; value: string; date?: string | null }) => (
  <Typography>
    {title} <Typography variant="bodyHighlight">{value} </Typography>
    {date && `on ${formatShortDate(date)}`}
  </Typography>
);
