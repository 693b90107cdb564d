import { FeatureId, useBooleanFlagValue } from '@/core/flags';
import { NavigationContainer } from '@/components/navigation-container';
import { InsuranceServices } from './InsuranceServices';
import { Services } from './Services';

/** Two flags decide on the new look. They count together for a policy's own screen as well. */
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
