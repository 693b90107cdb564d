/*
 * Lets the customer type the chosen meter's digits, with a torch button in the header. It also
 * keeps the route's isUnfinished parameter in step with the shared form.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { useNavigation } from '@/core/navigation';
import { NavigationContainer } from '@/components/navigation-container';
import { NoMeterChosen } from '../EnergyError';
import { getMeterTypeText, takesReadings } from '../meters/meterRules';
import { useSelectedEnergyMeter, useSubmitReadingForm } from '../state';
import { EnterMeterReading } from './EnterMeterReading';
import { TorchIconButton } from './TorchIconButton';
import { useFlashlightOnThisScreenOnly } from './useFlashlight';

export const TEST = { SCREEN: 'enter-reading-screen' };

export function EnterReadingScreen() {
  const meter = useSelectedEnergyMeter();
  useFlashlightOnThisScreenOnly();
  const { setParams } = useNavigation();
  const [{ values }] = useSubmitReadingForm();
  // Counting entries works because the fields remove an entry when it is cleared, so a form
  // emptied by hand is not unfinished.
  const isUnfinished = Object.keys(values).length > 0;
  // Going from 1 to 12 leaves the flag true, so the parameter isn't set again for each digit.
  useEffect(() => setParams({ isUnfinished }), [setParams, isUnfinished]);
  if (!meter || !takesReadings(meter)) return <NoMeterChosen />;
  return (
    <NavigationContainer title={`${getMeterTypeText(meter, true)} reading`} headerRight={<TorchIconButton />}>
      <View testID={TEST.SCREEN}>
        <EnterMeterReading meter={meter} />
      </View>
    </NavigationContainer>
  );
}
