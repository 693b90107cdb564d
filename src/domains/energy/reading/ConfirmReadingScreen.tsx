import { NavigationContainer } from '@/components/navigation-container';
import { NoMeterChosen } from '../NoMeterChosen';
import { useSelectedEnergyMeter } from '../state';
import { EnterMeterReading } from './EnterMeterReading';
import { useReadingOutcome } from './useReadingOutcome';

/** The digits once more, before they are sent. */
export function ConfirmReadingScreen() {
  const [meter] = useSelectedEnergyMeter();
  useReadingOutcome();
  if (!meter) return <NoMeterChosen />;
  return (
    <NavigationContainer title="Confirm reading">
      <EnterMeterReading meter={meter} isSendingForm />
    </NavigationContainer>
  );
}
