import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { useEffect, useMemo } from 'react';
import { useRefreshOnFocus } from '@/components/hooks';
import { useAddressCount } from '../state';
import { groupMetersByAddress } from './meterRules';
import { useEnergyMrAccountMetersQuery } from './meters.generated';

export function useMeters() {
  const result = useEnergyMrAccountMetersQuery({
    fetchPolicy: 'no-cache',
    notifyOnNetworkStatusChange: true,
  });
  const [, setAddressCount] = useAddressCount();
  const groups = useMemo(() => groupMetersByAddress(result.data?.energyMRAccountMeters ?? []), [result.data]);
  useEffect(() => setAddressCount(groups.length), [groups, setAddressCount]);

  // Whoever comes back may have sent a reading.
  useRefreshOnFocus(result);

  const { error } = result;
  const hasNoServices =
    CombinedGraphQLErrors.is(error) &&
    error.errors.some(({ extensions }) => extensions?.code === 'NO_SERVICES');
  return { result, groups, hasNoServices };
}
