import { ServiceName, ServiceStatus } from '@/core/graphql/schema.generated';
import { ServiceNames } from '../list/useGetLiveServices';

type Known = {
  liveServices: readonly ServiceNames[];
  energyServices: readonly { name: ServiceName; status: ServiceStatus }[];
  hasCashback: boolean;
  accountNumber: string;
};

/**
 * Chooses customers for the survey about the old design: a tenth of each group, by the last digit of the account
 * number. The customer's services decide on the group.
 */
export function shouldShowOldBillFeedbackForm({
  liveServices,
  energyServices,
  hasCashback,
  accountNumber,
}: Known): boolean {
  const has = (name: ServiceNames) => liveServices.includes(name);
  if (has(ServiceNames.Insurance) || has(ServiceNames.Mobile)) return accountNumber.endsWith('1');
  if (hasCashback) return accountNumber.endsWith('5');

  const countSupplies = (wanted: ServiceName) =>
    energyServices.filter(({ name, status }) => name === wanted && status === ServiceStatus.Live).length;
  const isUsualHome = countSupplies(ServiceName.Gas) === 1 && countSupplies(ServiceName.Electricity) <= 1;
  return isUsualHome && accountNumber.endsWith('8');
}
