import { View } from 'react-native';
import { NavigationContainer } from '@/components/navigation-container';
import { NoMeterChosen } from '../NoMeterChosen';
import { getMeterTypeText } from '../meters/meterRules';
import { useSelectedEnergyMeter } from '../state';
import { EnterMeterReading } from './EnterMeterReading';
import { TorchIconButton } from './TorchIconButton';
import { useFlashlightOnThisScreenOnly } from './useFlashlight';

export const TEST = { SCREEN: 'enter-reading-screen' };

export function EnterReadingScreen() {
  const meter = useSelectedEnergyMeter();
  useFlashlightOnThisScreenOnly();
  if (!meter) return <NoMeterChosen />;
  return (
    <NavigationContainer title={`${getMeterTypeText(meter, true)} reading`} headerRight={<TorchIconButton />}>
      <View testID={TEST.SCREEN}>
        <EnterMeterReading meter={meter} />
      </View>
    </NavigationContainer>
  );
}
