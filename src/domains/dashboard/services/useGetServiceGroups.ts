import { useGetServiceGroupOverviewsQuery } from '@/app/graphql/services.generated';
import { ServiceType } from '@/app/graphql/schema.generated';
import { useAccount } from '@/auth/session/state/account';

const serviceTypes = [
  ServiceType.Broadband,
  ServiceType.Cashback,
  ServiceType.Energy,
  ServiceType.Homephone,
  ServiceType.Insurance,
  ServiceType.Mobile,
];

/** How far each group of the customer's services is. All are missing until the answer is there, and if it fails. */
export function useGetServiceGroups() {
  const { accountId } = useAccount();
  const { data, error } = useGetServiceGroupOverviewsQuery({
    variables: { accountId, serviceTypes },
    skip: accountId === '',
  });
  const groups = error ? undefined : data?.getServiceGroupOverviews;
  const find = (type: ServiceType) => groups?.find((group) => group.type === type);
  return {
    broadband: find(ServiceType.Broadband),
    cashback: find(ServiceType.Cashback),
    energy: find(ServiceType.Energy),
    homePhone: find(ServiceType.Homephone),
    insurance: find(ServiceType.Insurance),
    mobile: find(ServiceType.Mobile),
  };
}
