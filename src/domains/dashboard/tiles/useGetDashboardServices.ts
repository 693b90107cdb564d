/*
 * Builds the data of the four tiles by joining a fixed table of looks, routes and events with the
 * customer's service groups from the query. The table decides which tiles there are and in what
 * order, so they exist even without an answer. The groups add status, texts and the latest live
 * date, and they also feed the context for tracking.
 */
import { useState } from 'react';
import {
  useGetDashboardServicesQuery,
  type GetDashboardServicesQuery,
} from '@/core/graphql/services.generated';
import { useAccount } from '@/core/session/state/account';
import { useRefreshOnFocus } from '@/components/hooks';
import { FixedLineRoutes } from '@/domains/broadband/routeNames';
import { EnergyRoutes } from '@/domains/energy/routeNames';
import { InsuranceRoutes } from '@/domains/insurance/routeNames';
import { dashboardEvents } from '../analytics';
import { MobileRoutes } from '../routeNames';
import { getLatestLiveDate } from './liveDates';
import { serviceLooks } from './ServiceIcon';

/**
 * The labels must equal the field names of the query's answer, since they look up the group. The
 * const assertion keeps them as literals, so a wrong one fails to compile.
 */
const tiles = [
  {
    label: 'energy',
    deepLink: EnergyRoutes.SubmitAReading,
    ...serviceLooks.energy,
    clickedEvent: dashboardEvents.energyTileStatusClickedEvent,
  },
  {
    label: 'broadband',
    deepLink: FixedLineRoutes.BroadbandList,
    ...serviceLooks.broadband,
    clickedEvent: dashboardEvents.broadbandTileStatusClickedEvent,
  },
  {
    label: 'mobile',
    deepLink: MobileRoutes.List,
    ...serviceLooks.mobile,
    clickedEvent: dashboardEvents.mobileTileStatusClickedEvent,
  },
  {
    label: 'insurance',
    deepLink: InsuranceRoutes.InsuranceServices,
    ...serviceLooks.insurance,
    clickedEvent: dashboardEvents.insuranceTileStatusClickedEvent,
  },
] as const;

type Groups = GetDashboardServicesQuery['getDashboardServices'];

/** The entity with the states of the tiles, for the events about them. */
const statusContext = ({ energy, broadband, mobile, insurance }: Groups) => ({
  contexts: [
    dashboardEvents.coreServiceStatusesEntity({
      energy_status: energy.status,
      energy_status_copy: energy.statusDescription,
      broadband_status: broadband.status,
      broadband_status_copy: broadband.statusDescription,
      mobile_status: mobile.status,
      mobile_status_copy: mobile.statusDescription,
      insurance_status: insurance.status,
      insurance_status_copy: insurance.statusDescription,
    }),
  ],
});

/** The four tiles, refreshed at each visit. If the query fails, they have only their titles until it succeeds. */
export function useGetDashboardServices() {
  const { accountId } = useAccount();
  // Without an account nothing is asked. There is then neither an answer nor a failure, so the
  // tiles stay in loading.
  const result = useGetDashboardServicesQuery({ variables: { accountId }, skip: accountId === '' });
  useRefreshOnFocus(result);
  const { data, error } = result;
  const groups = data?.getDashboardServices;
  // A repeated query clears the error of the first.
  const [hasFailed, setFailed] = useState(false);
  // Setting state while rendering makes React render again at once, and the check on hasFailed
  // stops that from looping. Nothing sets it back, so one failure is remembered as long as the
  // component is mounted.
  if (error && !hasFailed) setFailed(true);
  // After a failure, a repeat may have neither data nor error for a while. The remembered failure
  // keeps loading false, so the tiles don't turn back into placeholders.
  return {
    loading: !groups && !hasFailed,
    services: tiles.map((tile) => {
      // Undefined until there is an answer, which leaves the status, texts and live date undefined
      // too.
      const group = groups?.[tile.label];
      return {
        ...tile,
        status: group?.status,
        statusDescription: group?.statusDescription,
        buttonText: group?.deeplink.caption,
        liveDate: getLatestLiveDate(group?.services),
      };
    }),
    snowplowContext: groups && statusContext(groups),
  };
}

/**
 * Derived from the hook, so a field added to the tiles reaches the press handler's type by itself.
 */
export type DashboardServiceItem = ReturnType<typeof useGetDashboardServices>['services'][number];
