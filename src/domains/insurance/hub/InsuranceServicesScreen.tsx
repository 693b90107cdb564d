import { FeatureId, useBooleanFlagValue } from '@/core/flags';
import { NavigationContainer } from '@/components/navigation-container';
import { InsuranceServices } from './InsuranceServices';
import { Services } from './Services';

/** The new look of the hub and of a policy's details. It needs both flags. */
export function useHasNewLook() {
  const isRedesigned = useBooleanFlagValue(FeatureId.INSURANCE_APP_REDESIGN, false);
  const hasServiceDashboard = useBooleanFlagValue(FeatureId.SERVICE_DASHBOARD_AND_HOME_PAGE, false);
  return isRedesigned && hasServiceDashboard;
}

export function InsuranceServicesScreen() {
  return (
    <NavigationContainer title="Insurance">
      {useHasNewLook() ? <Services /> : <InsuranceServices />}
    </NavigationContainer>
  );
}
