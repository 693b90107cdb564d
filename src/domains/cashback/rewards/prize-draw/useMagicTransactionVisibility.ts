/*
 * Finds a win to announce among the wallet's recent payments and returns what is needed to open
 * the message about it.
 */
import dayjs from 'dayjs';
import { FeatureId, useBooleanFlagValue } from '@/core/flags';
import { CbcCashbackType } from '@/core/graphql/schema.generated';
import { useCashbackMagicViewedTransactions } from '../rewardsPreferences';
import { usePeriod } from '../usePeriod';
import { useGetMagicLatestTransactionsQuery } from './prizeDraw.generated';

/** A win of the last two days that the customer hasn't seen yet. */
export function useMagicTransactionVisibility(
  walletId: string,
): [boolean, { transactionId: string; walletId: string }?] {
  const isOffered = useBooleanFlagValue(FeatureId.CASHBACK_MAGIC, false);
  const [viewed] = useCashbackMagicViewedTransactions();
  // The moment comes from `usePeriod`, not from the clock, since a new time on each render would
  // mean a new query each time.
  const { range: days, now } = usePeriod(2);
  const from = dayjs(now).subtract(days, 'day').toISOString();
  const { data } = useGetMagicLatestTransactionsQuery({
    variables: { options: { from, to: new Date(now).toISOString(), walletId } },
    context: { withCastleToken: true },
  });
  // Stays undefined while the payments load. Once a win's id is among the viewed ones, the next
  // unseen win takes its place.
  const win = data?.transactions?.find(
    ({ id, cashbackType }) =>
      cashbackType === CbcCashbackType.Magic && !viewed.some(({ transactionId }) => transactionId === id),
  );
  return isOffered && win ? [true, { transactionId: win.id, walletId }] : [false];
}
