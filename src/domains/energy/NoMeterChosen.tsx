import { NavigationContainer } from '@/components/navigation-container';
import { EnergyError } from './EnergyError';

/** Shown if a link opens a step of a reading while no meter is selected. */
export const NoMeterChosen = () => (
  <NavigationContainer title="Meter reading">
    <EnergyError />
  </NavigationContainer>
);
