/*
 * Repeats the chosen meter's reading with the digits as plain text taken from the shared form, and
 * with a button that sends them instead of one that moves on.
 */
import { NavigationContainer } from '@/components/navigation-container';
import { NoMeterChosen } from '../EnergyError';
import { useSelectedEnergyMeter } from '../state';
import { EnterMeterReading } from './EnterMeterReading';

/** Shows the digits for confirmation before they are sent. */
export function ConfirmReadingScreen() {
  const meter = useSelectedEnergyMeter();
  if (!meter) return <NoMeterChosen />;
  return (
    <NavigationContainer title="Confirm reading">
      <EnterMeterReading meter={meter} isSendingForm />
    </NavigationContainer>
  );
}
