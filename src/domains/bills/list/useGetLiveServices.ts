/*
 * Asks for an account's services and derives which kinds have at least one live service; without
 * an account id the query is skipped and the lists are empty.
 */
import { ServiceStatus } from '@/core/graphql/schema.generated';
import { useGetDashboardServicesQuery } from '@/core/graphql/services.generated';

export const ServiceNames = {
  Broadband: 'Broadband',
  Mobile: 'Mobile',
  Energy: 'Energy',
  Insurance: 'Insurance',
} as const;
export type ServiceNames = (typeof ServiceNames)[keyof typeof ServiceNames];

export function useGetLiveServices(accountId: string) {
  const services = useGetDashboardServicesQuery({ variables: { accountId }, skip: !accountId });
  const groups = services.data?.getDashboardServices;
  // Lower-cased names are the keys of the answer, so a new name needs a matching group there.
  const liveServices = Object.values(ServiceNames).filter((name) =>
    groups?.[name.toLowerCase() as Lowercase<ServiceNames>].services.some(
      ({ status }) => status === ServiceStatus.Live,
    ),
  );
  return {
    /** The query, for screens that show its failure. */
    services,
    liveServices,
    energyServices: groups?.energy.services ?? [],
    hasAnyLiveService: liveServices.length > 0,
  };
}
