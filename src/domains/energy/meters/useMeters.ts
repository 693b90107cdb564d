import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useMemo, useRef } from 'react';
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

  const { refetch } = result;
  const isFirstVisit = useRef(true);
  useFocusEffect(
    useCallback(() => {
      // Whoever comes back may have sent a reading.
      if (!isFirstVisit.current) void refetch().catch(() => {});
      isFirstVisit.current = false;
    }, [refetch]),
  );

  const { error } = result;
  const hasNoServices =
    CombinedGraphQLErrors.is(error) &&
    error.errors.some(({ extensions }) => extensions?.code === 'NO_SERVICES');
  return { result, groups, hasNoServices };
}
