/*
 * Loads one policy by the id in the route and shows it in the new or the old look. Several routes
 * can lead here, and only the title depends on which one was used.
 */
import { useRoute } from '@react-navigation/native';
import { useRouteParams } from '@/core/navigation';
import { useRefreshOnFocus } from '@/components/hooks';
import { NavigationContainer } from '@/components/navigation-container';
import { NetworkError, ResponseHandler } from '@/components/response-handler';
import { useHasNewLook } from '../hub/InsuranceServicesScreen';
import { InsuranceRoutes } from '../routeNames';
import { useInsurancePolicyQuery } from './policyDetails.generated';
import { PlainPolicyDetails } from './PlainPolicyDetails';
import { PolicyDetails } from './PolicyDetails';

/**
 * A route without an entry here gets the title 'Policy'.
 */
const titles: Partial<Record<string, string>> = {
  [InsuranceRoutes.BoilerInsurancePolicyDetails]: 'Boiler & Home Cover',
  [InsuranceRoutes.HomeInsurancePolicyDetails]: 'Home Insurance',
  [InsuranceRoutes.OstranaInsurancePolicyDetails]: 'Ostrana',
  [InsuranceRoutes.VelmontInsurancePolicyDetails]: 'Velmont',
};

/** The details of a policy, of any kind. */
export function InsurancePolicyScreen() {
  // The boiler route only supplies the type of the parameters. The other policy routes must carry
  // a policyId too.
  const { policyId } = useRouteParams(InsuranceRoutes.BoilerInsurancePolicyDetails);
  const Details = useHasNewLook() ? PolicyDetails : PlainPolicyDetails;
  // The network status option makes a refetch render again, so a retry can show that it is
  // loading.
  const result = useInsurancePolicyQuery({ variables: { policyId }, notifyOnNetworkStatusChange: true });
  const policy = result.data?.insurancePolicy;
  // The documents of a new policy come later, and the auto-renewal can also be changed by phone.
  useRefreshOnFocus(result);
  // A failed retry is swallowed in the handler, which avoids an unhandled rejection.
  return (
    <NavigationContainer title={titles[useRoute().name] ?? 'Policy'}>
      <ResponseHandler data={result} title="Loading your policy...">
        {policy ? (
          <Details policy={policy} />
        ) : (
          <NetworkError onTryAgain={() => void result.refetch().catch(() => {})} />
        )}
      </ResponseHandler>
    </NavigationContainer>
  );
}
