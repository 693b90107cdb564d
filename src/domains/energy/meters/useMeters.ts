/*
 * Loads the account's meters from the network and groups them by address, recomputing the groups
 * when the data changes. No data yet gives an empty list to group.
 */
import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { useMemo } from 'react';
import { useRefreshOnFocus } from '@/components/hooks';
import { groupMetersByAddress } from './meterRules';
import { useEnergyMrAccountMetersQuery } from './meters.generated';

export function useMeters() {
  const result = useEnergyMrAccountMetersQuery({
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
  });
  const groups = useMemo(() => groupMetersByAddress(result.data?.energyMRAccountMeters ?? []), [result.data]);

  // The customer may return from sending a reading.
  useRefreshOnFocus(result);

  const { error } = result;
  // One matching error among several is enough, while an error of another kind leaves this false.
  const hasNoServices =
    CombinedGraphQLErrors.is(error) &&
    error.errors.some(({ extensions }) => extensions?.code === 'NO_SERVICES');
  return { result, groups, hasNoServices };
}
