import { useGetServiceGroupOverviewsQuery } from '@/core/graphql/services.generated';
import { ServiceType } from '@/core/graphql/schema.generated';
import { useAccount } from '@/core/session/state/account';
import { useRefreshOnFocus } from '@/components/hooks';

const serviceTypes = [
  ServiceType.Broadband,
  ServiceType.Cashback,
  ServiceType.Energy,
  ServiceType.Homephone,
  ServiceType.Insurance,
  ServiceType.Mobile,
];

/** The state of each group of the customer's services, and the query. */
export function useServiceGroups() {
  const { accountId } = useAccount();
  const result = useGetServiceGroupOverviewsQuery({
    variables: { accountId, serviceTypes },
    skip: accountId === '',
  });
  // An order can go live while the app is open.
  useRefreshOnFocus(result);
  const find = (type: ServiceType) =>
    result.data?.getServiceGroupOverviews.find((group) => group.type === type);
  const groups = {
    broadband: find(ServiceType.Broadband),
    cashback: find(ServiceType.Cashback),
    energy: find(ServiceType.Energy),
    homePhone: find(ServiceType.Homephone),
    insurance: find(ServiceType.Insurance),
    mobile: find(ServiceType.Mobile),
  };
  return { groups, result };
}

/** Each group is undefined until the query has loaded. */
export const useGetServiceGroups = () => useServiceGroups().groups;
