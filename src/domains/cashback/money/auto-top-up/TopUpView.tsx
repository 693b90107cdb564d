/*
 * Two screens that each show one top-up, low balance or scheduled. Each takes the wallet and
 * top-up ids from its route, loads the top-up by id, and gives the whole query result to
 * `AutoTopUpDetails` with the words for its kind. They render that component while data is still
 * missing too, so the values derived here need fallbacks.
 */
import { CbcScheduledTopupType } from '@/core/graphql/schema.generated';
import { useRouteParams } from '@/core/navigation';
import { formatPenceToPounds } from '@/components/formatters';
import { MoneyRoutes } from '../routeNames';
import { useCbcGetLowBalanceTopupByIdQuery, useCbcGetScheduledTopupByIdQuery } from './autoTopUp.generated';
import { getDayNumberWithOrdinal, getDayOfWeek } from './days';
import { LOW_BALANCE } from './kinds';
import { AutoTopUpDetails } from './AutoTopUpDetails';

/** A later version of the API may have other kinds. */
const readDay: Partial<Record<string, (dayNumber: number) => string>> = {
  [CbcScheduledTopupType.Weekly]: getDayOfWeek,
  [CbcScheduledTopupType.Monthly]: getDayNumberWithOrdinal,
};

/**
 * Shared by both screens, so they fetch in the same way: cached data shows first, and the server
 * is still asked.
 */
const options = {
  context: { withCastleToken: true },
  // With `network-only`, the switch wouldn't show its change while the top-up is fetched again.
  fetchPolicy: 'cache-and-network',
} as const;

export function LowBalanceTopUpView() {
  const { walletId, lowBalanceTopUpId: id } = useRouteParams(MoneyRoutes.LowBalanceTopUpView);
  const result = useCbcGetLowBalanceTopupByIdQuery({ ...options, variables: { id } });
  return (
    <AutoTopUpDetails
      walletId={walletId}
      id={id}
      kind={LOW_BALANCE}
      result={result}
      title="Low balance top up"
      question="Please confirm you want to cancel this below balance top up"
      moment={formatPenceToPounds(result.data?.topUp?.threshold ?? 0)}
    />
  );
}

export function ScheduledTopUpView() {
  const { walletId, scheduledTopUpId: id } = useRouteParams(MoneyRoutes.ScheduledTopUpView);
  const result = useCbcGetScheduledTopupByIdQuery({ ...options, variables: { id } });
  // The defaults apply before data arrives or if `topUp` is null. Day 0 then reads as an empty
  // text, because `getDayNumberWithOrdinal(0)` gives ''.
  const { type = CbcScheduledTopupType.Monthly, dayNumber = 0 } = result.data?.topUp ?? {};
  // A type without an entry in `readDay` leaves `moment` undefined, as `?.` skips the call.
  return (
    <AutoTopUpDetails
      walletId={walletId}
      id={id}
      kind={type}
      result={result}
      title="Scheduled top up"
      question="Please confirm you want to cancel this scheduled top up"
      moment={readDay[type]?.(dayNumber)}
    />
  );
}
