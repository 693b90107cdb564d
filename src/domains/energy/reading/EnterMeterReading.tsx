/*
 * Lays out one meter's reading for two screens: entering the digits, and confirming them before
 * they are sent. The meter's registers are mapped once here and passed to the labels, fields and
 * buttons, while the typed digits live in the shared form, keyed by register id. Continue leads
 * from the first screen to the second, where Submit sends the same digits. Both buttons apply the
 * same check to the form.
 */
import { View } from 'react-native';
import { useNavigation } from '@/core/navigation';
import { FirstMoment } from '@/components/display';
import { Button, Card, makeStyles, Typography } from '@/design-system/first';
import { EnergyMeterSmartBadge } from '../EnergyMeterSmartBadge';
import { useMeterReadContexts, useTrackMeterReadInfoPopulated } from '../analytics';
import { type EnergyMRMeter, formatMeterAddress, isFit } from '../meters/meterRules';
import { EnergyRoutes } from '../routeNames';
import { useSubmitReadingForm } from '../state';
import { EnterMeterReadingField } from './EnterMeterReadingField';
import { EnterMeterReadingHelp } from './EnterMeterReadingHelp';
import { EnterMeterReadingRegisterLabel } from './EnterMeterReadingRegisterLabel';
import { canSend, type MappedRegister, mapRegisterReadings } from './readingRules';
import { useSubmitReading } from './meterReading';
import { WarningAlert } from './WarningAlert';

/**
 * The flag defaults to false, so a caller that passes only the meter gets the version with fields.
 */
type Props = {
  meter: EnergyMRMeter;
  /** Shows the digits for confirmation, without fields. */
  isSendingForm?: boolean;
};

/** The reading of one meter, register by register. */
export function EnterMeterReading({ meter, isSendingForm = false }: Props) {
  const styles = useStyles();
  // These mapped registers, not the meter's own, are what the fields show and what the buttons
  // check, so the two can't disagree about which registers need digits.
  const registers = mapRegisterReadings(meter);
  // Each kind of meter keeps its latest reading in a field of its own. Only null means that there
  // is none; undefined would not count as a first reading.
  const isFirstReading = (isFit(meter) ? meter.latestFitRead : meter.latestRead) === null;
  return (
    <View style={styles.sections}>
      <Card style={styles.card}>
        {!isFit(meter) && <EnergyMeterSmartBadge isSmart={meter.isSmart} />}
        {!isSendingForm && (
          <Typography>Ignore the numbers after the decimal point, or any numbers shown in red.</Typography>
        )}
        {registers.map((register, place) => (
          <View key={`${meter.meterSerialNumber}-${register.id}`} style={styles.register}>
            <EnterMeterReadingRegisterLabel register={register} meter={meter} isSendingForm={isSendingForm} />
            {!isSendingForm && isFirstReading && (
              <WarningAlert content="Please provide a meter reading. This opening reading helps us to bill you accurately from the day you switch." />
            )}
            <EnterMeterReadingField
              register={register}
              meter={meter}
              isSendingForm={isSendingForm}
              isFirst={place === 0}
            />
          </View>
        ))}
        <EnterMeterReadingInfo meter={meter} />
        {isSendingForm ? (
          <SubmitButton meter={meter} registers={registers} />
        ) : (
          <ContinueButton meter={meter} registers={registers} />
        )}
      </Card>
      <EnterMeterReadingHelp meter={meter} />
    </View>
  );
}

/**
 * Shown on both screens, so the customer can compare the serial number with the one on the meter
 * before typing and again before sending.
 */
function EnterMeterReadingInfo({ meter }: { meter: EnergyMRMeter }) {
  return (
    <View>
      <Typography>Address:</Typography>
      <Typography variant="bodyHighlight" gutterBottom>
        {formatMeterAddress(meter)}
      </Typography>
      <Typography>Meter serial number:</Typography>
      <Typography variant="bodyHighlight">{meter.meterSerialNumber}</Typography>
    </View>
  );
}

/**
 * Both buttons need the registers as well as the meter, because canSend compares the typed values
 * with them.
 */
type ButtonProps = { meter: EnergyMRMeter; registers: readonly MappedRegister[] };

/**
 * Nothing is sent to the server here. The digits stay in the shared form, which is where the next
 * screen finds them.
 */
function ContinueButton({ meter, registers }: ButtonProps) {
  const { navigate } = useNavigation();
  const [{ values }] = useSubmitReadingForm();
  const trackPopulated = useTrackMeterReadInfoPopulated();
  const getContexts = useMeterReadContexts();
  // Tracked on the press, before navigating, so coming back and continuing again tracks it again.
  const proceed = () => {
    trackPopulated({}, getContexts());
    navigate(EnergyRoutes.ConfirmReading);
  };
  return (
    <Button disabled={!canSend(meter, registers, values)} onPress={proceed}>
      Continue
    </Button>
  );
}

/**
 * Checks the form again instead of relying on the step before, as the form may have been emptied
 * since. While the reading is on its way the button shows as loading, and the hook opens the
 * outcome screen afterwards.
 */
function SubmitButton({ meter, registers }: ButtonProps) {
  const [{ values }] = useSubmitReadingForm();
  const { submit, isSending } = useSubmitReading(meter, registers);
  return (
    <View>
      <Button disabled={!canSend(meter, registers, values)} loading={isSending} onPress={submit}>
        Submit
      </Button>
      <FirstMoment />
    </View>
  );
}

/**
 * The gaps narrow with nesting: 4 units between the sections, 2 inside the card and 1 within a
 * register, which keeps a label visibly with its field.
 */
const useStyles = makeStyles(({ spacing }) => ({
  sections: { gap: spacing(4), padding: spacing(2) },
  card: { alignItems: 'stretch', gap: spacing(2) },
  register: { gap: spacing(1) },
}));
