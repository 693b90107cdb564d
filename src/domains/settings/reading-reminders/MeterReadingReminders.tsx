/*
 * Lets the customer pick one of the reminder periods or none at all, and saves on the press
 * itself, without a separate button. The screen takes the choice and the save function from
 * `useMeterReadingReminders`, and the option list below it keeps no state of its own, so what is
 * selected follows from the props.
 */
import { BubbleKit } from '@/components/bubble-kit';
import { NavigationContainer } from '@/components/navigation-container';
import { ResponseHandler } from '@/components/response-handler';
import { Box, Text } from '@/design-system/second';
import { METER_READING_REMINDER_TYPE, reminderLabels, type ReminderPreferences } from './reminderPreferences';
import { useMeterReadingReminders } from './useMeterReadingReminders';

/**
 * Sets the order of the rows. A period added here also needs an entry in `reminderLabels`, from
 * which its row takes the title.
 */
const periods = [METER_READING_REMINDER_TYPE.EVERY_MONTH, METER_READING_REMINDER_TYPE.EVERY_THREE_MONTHS];

/** Chooses how often an e-mail reminds the customer to read the meter. */
export function MeterReadingReminders() {
  const { result, chosen, choose } = useMeterReadingReminders();
  return (
    <NavigationContainer title="Meter reading reminders">
      <ResponseHandler data={result}>
        <Box p="$4">
          <MeterReadingRemindersOptions
            selectedOption={chosen.period}
            disableReminder={chosen.disableReminder}
            onPress={choose}
          />
          <Text>Regular readings help keep your bills as accurate as possible</Text>
        </Box>
      </ResponseHandler>
    </NavigationContainer>
  );
}

type OptionsProps = {
  /**
   * 0 before the first choice, which matches none of the periods offered.
   */
  selectedOption: number;
  disableReminder: boolean;
  onPress: (preferences: ReminderPreferences) => void;
};

/**
 * `disableReminder` decides first, so at most one row is selected. With a stored period of three
 * months and reminders disabled, "Every three months" stays unselected.
 */
const MeterReadingRemindersOptions = ({ selectedOption, disableReminder, onPress }: OptionsProps) => (
  <BubbleKit.Container.Grouped role="radiogroup" aria-label="Meter reading reminders">
    <BubbleKit.Row.Selection
      title="Disable reminders"
      selected={disableReminder}
      // Keeps the period for customers who turn the reminders on again.
      onPress={() => onPress({ period: selectedOption, disableReminder: true })}
    />
    {periods.map((period) => (
      <BubbleKit.Row.Selection
        key={period}
        title={reminderLabels[period]}
        selected={!disableReminder && period === selectedOption}
        onPress={() => onPress({ period, disableReminder: false })}
      />
    ))}
  </BubbleKit.Container.Grouped>
);
