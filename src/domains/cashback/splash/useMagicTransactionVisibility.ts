/*
 * Decides whether a magic win should be shown, by joining a feature flag, the wins already viewed
 * and a query over a short period.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { FeatureId, useBooleanFlagValue } from '@/app/flags';
import { CbcCashbackType } from '@/app/graphql/schema.generated';
import { useCashbackMagicViewedTransactions } from '../preferences';
import { useGetMagicLatestTransactionsQuery } from './splash.generated';

/** A win of the last two days that the customer hasn't seen yet. */
export function useMagicTransactionVisibility(
  walletId: string,
): [boolean, { transactionId: string; walletId: string }?] {
  const isOffered = useBooleanFlagValue(FeatureId.CASHBACK_MAGIC, false);
  const [viewed] = useCashbackMagicViewedTransactions();
  // Fixed on the first render. Fresh timestamps on every render would change the query's variables
  // each time and ask for the data again and again.
  const [period] = useState(() => ({
    from: dayjs().subtract(2, 'day').toISOString(),
    to: new Date().toISOString(),
  }));
  const { data } = useGetMagicLatestTransactionsQuery({
    variables: { options: { ...period, walletId } },
    context: { withCastleToken: true },
  });
  // Gives undefined while there is no data, so the hook answers [false] until a response holds an
  // unseen win.
  const win = data?.transactions?.find(
    ({ id, cashbackType }) =>
      cashbackType === CbcCashbackType.Magic && !viewed.some(({ transactionId }) => transactionId === id),
  );
  return isOffered && win ? [true, { transactionId: win.id, walletId }] : [false];
}
