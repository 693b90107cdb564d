/*
 * Loads the readings of a meter in pages of 20 and joins them into one list. The first page is
 * asked for without a token; each later one uses the token of the page before and is merged into
 * the same result, which then carries the next token.
 */
import { useState } from 'react';
import { needing, usePromiseState, useRefreshOnFocus } from '@/components/hooks';
import type { EnergyMRMeter } from '../meters/meterRules';
import { useEnergyMrMeterReadHistoryQuery } from './history.generated';

/** The past readings of one meter, a page at a time. */
export function useMeterHistory({ meterId, serviceId }: EnergyMRMeter) {
  const page = (token: string | null) => ({
    input: {
      filters: { meterIdList: [meterId] },
      serviceId,
      paginationInput: { size: 20, token },
      // Includes rejected readings.
      onlyAccepted: false,
    },
  });
  const result = useEnergyMrMeterReadHistoryQuery({ variables: page(null), fetchPolicy: 'no-cache' });
  const history = result.data?.energyMRMeterReadHistory;
  const reads = (history?.readsHistory ?? []).filter((read) => read !== null);
  // `||` turns an empty token into `undefined` as well as null, so either one ends the paging.
  const nextToken = history?.pagination?.nextToken || undefined;
  // The customer may return from sending the opening reading.
  useRefreshOnFocus(...(reads.length === 0 ? [result] : []));
  const [hasFailed, setFailed] = useState(false);

  const [loadMore, isLoadingMore] = usePromiseState(async () => {
    if (!nextToken) return;
    setFailed(false);
    try {
      const { data } = await result.fetchMore({
        variables: page(nextToken),
        updateQuery: (shown, { fetchMoreResult }) => {
          const more = fetchMoreResult.energyMRMeterReadHistory;
          // A response with the same token has the page that is already shown.
          if (!more?.readsHistory || more.pagination?.nextToken === nextToken) return shown;
          // Earlier readings stay in front: 20 shown and 20 more give 40, with the pagination of
          // the newer page.
          const earlier = shown.energyMRMeterReadHistory?.readsHistory ?? [];
          return {
            energyMRMeterReadHistory: {
              ...more,
              readsHistory: [...(earlier as never[]), ...(more.readsHistory as never[])],
            },
          };
        },
      });
      // A response without a list counts as a failure too, though nothing was thrown.
      setFailed(!data?.energyMRMeterReadHistory?.readsHistory);
    } catch {
      setFailed(true);
    }
  });
  return {
    result: needing(result, history?.readsHistory),
    reads,
    isComplete: !nextToken,
    loadMore,
    isLoadingMore,
    hasFailed,
  };
}
