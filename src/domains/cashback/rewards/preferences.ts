import { useAtom, useSetAtom } from 'jotai';
import { atomWithPersistence } from '@/core/state/atomWithPersistence';
import { cashbackStore, momentAtom } from '../shared/store';

/** Wins of the prize draw that the customer has seen. */
export const cashbackMagicViewedTransactions = atomWithPersistence<
  { transactionId: string; walletId: string }[]
>('cashbackMagicViewedTransactions', [], cashbackStore);
// The key is misspelt, but phones have already stored values under it.
export const cashbackReatilersOnePercent = momentAtom('cahbackReatilersOnePercent');
export const cashbackYearlyEarned = momentAtom('cashbackYearlyEarned');

// No screen uses the setters on their own yet.
export const useCashbackMagicViewedTransactions = () => useAtom(cashbackMagicViewedTransactions);
export const useSetCashbackMagicViewedTransactions = () => useSetAtom(cashbackMagicViewedTransactions);
export const useCashbackReatilersOnePercent = () => useAtom(cashbackReatilersOnePercent);
export const useSetCashbackReatilersOnePercent = () => useSetAtom(cashbackReatilersOnePercent);
export const useCashbackYearlyEarned = () => useAtom(cashbackYearlyEarned);
export const useSetCashbackYearlyEarned = () => useSetAtom(cashbackYearlyEarned);
