import { useAtom, useSetAtom } from 'jotai';
import { keyValueStore } from '@/core/platform/storage';
import { atomWithPersistence } from '@/core/state/atomWithPersistence';

/** What the phone remembers of the cashback card, whoever is logged in. */
export const cashbackStore = keyValueStore('cashback-store', { encrypted: true });

/** When something was shown or put away. It is a text once the app has started anew; being there is what counts. */
type Moment = Date | string | null;

const momentAtom = (key: string) => atomWithPersistence<Moment>(key, null, cashbackStore);

/** Wins of the prize draw that the customer has seen. */
export const cashbackMagicViewedTransactions = atomWithPersistence<
  { transactionId: string; walletId: string }[]
>('cashbackMagicViewedTransactions', [], cashbackStore);
export const cashbackAppleWalletOnboarding = momentAtom('cashbackAppleWalletOnboarding');
export const cashbackAppleWalletVerification = atomWithPersistence<string[]>(
  'cashbackAppleWalletVerification',
  [],
  cashbackStore,
);
export const cashbackGoogleWalletOnboarding = momentAtom('cashbackGoogleWalletOnboarding');
// Both misspellings stay: phones hold the key.
export const cashbackReatilersOnePercent = momentAtom('cahbackReatilersOnePercent');
export const cashbackPushNotificationsPermission = momentAtom('cashbackPushNotificationsPermission');
export const cashbackYearlyEarned = momentAtom('cashbackYearlyEarned');

/** Whoever has put off a phone's wallet finds its offer further down, for every card. */
const dismissedAtom = (key: string) => atomWithPersistence(key, false, cashbackStore);
const addToAppleWalletDismissedAtom = dismissedAtom('addToAppleWalletDismissed');
const addToGoogleWalletDismissedAtom = dismissedAtom('addToGoogleWalletDismissed');

export const useAddToAppleWalletDismissed = () => useAtom(addToAppleWalletDismissedAtom);
export const useAddToGoogleWalletDismissed = () => useAtom(addToGoogleWalletDismissedAtom);
export const useCashbackMagicViewedTransactions = () => useAtom(cashbackMagicViewedTransactions);
export const useSetCashbackMagicViewedTransactions = () => useSetAtom(cashbackMagicViewedTransactions);
export const useCashbackAppleWalletOnboarding = () => useAtom(cashbackAppleWalletOnboarding);
export const useSetCashbackAppleWalletOnboarding = () => useSetAtom(cashbackAppleWalletOnboarding);
export const useCashbackAppleWalletVerification = () => useAtom(cashbackAppleWalletVerification);
export const useSetCashbackAppleWalletVerification = () => useSetAtom(cashbackAppleWalletVerification);
export const useCashbackGoogleWalletOnboarding = () => useAtom(cashbackGoogleWalletOnboarding);
export const useSetCashbackGoogleWalletOnboarding = () => useSetAtom(cashbackGoogleWalletOnboarding);
export const useCashbackReatilersOnePercent = () => useAtom(cashbackReatilersOnePercent);
export const useSetCashbackReatilersOnePercent = () => useSetAtom(cashbackReatilersOnePercent);
export const useCashbackPushNotificationsPermission = () => useAtom(cashbackPushNotificationsPermission);
export const useSetCashbackPushNotificationsPermission = () =>
  useSetAtom(cashbackPushNotificationsPermission);
export const useCashbackYearlyEarned = () => useAtom(cashbackYearlyEarned);
export const useSetCashbackYearlyEarned = () => useSetAtom(cashbackYearlyEarned);
