import { useAtom } from 'jotai';
import { atomWithPersistence } from '@/core/state/atomWithPersistence';
import { cashbackStore, momentAtom } from '../shared/cashbackStore';

/** Wins of the prize draw that the customer has seen. */
export const cashbackMagicViewedTransactions = atomWithPersistence<
  { transactionId: string; walletId: string }[]
>('cashbackMagicViewedTransactions', [], cashbackStore);
// The key is misspelt, but phones have already stored values under it.
export const cashbackReatilersOnePercent = momentAtom('cahbackReatilersOnePercent');
export const cashbackYearlyEarned = momentAtom('cashbackYearlyEarned');

export const useCashbackMagicViewedTransactions = () => useAtom(cashbackMagicViewedTransactions);
export const useCashbackReatilersOnePercent = () => useAtom(cashbackReatilersOnePercent);
export const useCashbackYearlyEarned = () => useAtom(cashbackYearlyEarned);
