/*
 * Opens the auto-renewal page of the account web app for one policy, at an address built from the
 * route's parameters.
 */
import { useRouteParams } from '@/core/navigation';
import { buildSettings } from '@/core/buildSettings';
import { WebScreen } from '@/components/web-screen';
import { InsuranceRoutes } from '../routeNames';

export function PolicySettingsScreen() {
  const { policyId = '', isHome } = useRouteParams(InsuranceRoutes.PolicySettings);
  // The parameter is compared as text, so only 'true' leads to home insurance. A missing value or
  // 'false' gives boiler insurance.
  const kind = isHome === 'true' ? 'home-insurance' : 'boiler-insurance';
  return (
    <WebScreen
      testID="policy-settings"
      title="Policy Settings"
      loadingTitle="Loading your settings..."
      uri={`${buildSettings.accountWebUrl}/insurance/${kind}/${encodeURIComponent(policyId)}/auto-renew`}
    />
  );
}
