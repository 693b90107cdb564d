import { NavigationContainer } from '@/components/navigation-container';
import { EnergyError } from './EnergyError';

/** For a link to a screen in the middle of a reading. */
export const NoMeterChosen = () => (
  <NavigationContainer title="Meter reading">
    <EnergyError />
  </NavigationContainer>
);
