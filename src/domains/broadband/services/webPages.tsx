import { TabRoutes, useNavigation, useRouteParams } from '@/core/navigation';
import { buildSettings } from '@/core/buildSettings';
import { WebScreen } from '@/components/web-screen';
import { FixedLineRoutes } from '../routeNames';
import { ServiceListOrDetailsSwitch } from './ServiceListOrDetailsSwitch';

export function AddNewServiceScreen() {
  const { openTabAtStart } = useNavigation();
  return (
    <WebScreen
      title="Add broadband"
      onGoBack={() => openTabAtStart(TabRoutes.Services)}
      uri={`${buildSettings.accountWebUrl}/broadband/add`}
    />
  );
}

/** The page of one service in the account web app. Links don't name a service, so they show the list. */
export function DashboardScreen() {
  const { popToTop } = useNavigation();
  const { service } = useRouteParams(FixedLineRoutes.BroadbandDashboard);
  if (!service) return <ServiceListOrDetailsSwitch />;
  return (
    <WebScreen
      title="Broadband"
      onGoBack={popToTop}
      uri={`${buildSettings.accountWebUrl}/broadband/${encodeURIComponent(service.id)}`}
    />
  );
}
