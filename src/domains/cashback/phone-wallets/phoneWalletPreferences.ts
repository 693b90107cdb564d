/*
 * Keeps what the phone remembers about its wallet offers: when each was made, what was stored for
 * verification and whether it was dismissed. All of it is persisted in the cashback store, and
 * components reach it through the hooks below.
 */
import { useAtom, useSetAtom } from 'jotai';
import { atomWithPersistence } from '@/core/state/atomWithPersistence';
import { cashbackStore, momentAtom } from '../shared/cashbackStore';

export const cashbackAppleWalletOnboarding = momentAtom('cashbackAppleWalletOnboarding');
export const cashbackAppleWalletVerification = atomWithPersistence<string[]>(
  'cashbackAppleWalletVerification',
  [],
  cashbackStore,
);
export const cashbackGoogleWalletOnboarding = momentAtom('cashbackGoogleWalletOnboarding');

/** Whether the customer has dismissed the offer of a wallet. For every card, the offer then comes last. */
const dismissedAtom = (key: string) => atomWithPersistence(key, false, cashbackStore);
/**
 * Created once, outside the hooks, so that all components share one atom. An atom created during a
 * render would be a new one each time.
 */
const addToAppleWalletDismissedAtom = dismissedAtom('addToAppleWalletDismissed');
const addToGoogleWalletDismissedAtom = dismissedAtom('addToGoogleWalletDismissed');

export const useAddToAppleWalletDismissed = () => useAtom(addToAppleWalletDismissedAtom);
export const useAddToGoogleWalletDismissed = () => useAtom(addToGoogleWalletDismissedAtom);
export const useCashbackAppleWalletOnboarding = () => useAtom(cashbackAppleWalletOnboarding);
export const useSetCashbackAppleWalletOnboarding = () => useSetAtom(cashbackAppleWalletOnboarding);
export const useCashbackAppleWalletVerification = () => useAtom(cashbackAppleWalletVerification);
export const useSetCashbackAppleWalletVerification = () => useSetAtom(cashbackAppleWalletVerification);
/**
 * Any stored moment, however old, stops `useGoogleWalletOnboardingVisibility` from making the
 * offer.
 */
export const useCashbackGoogleWalletOnboarding = () => useAtom(cashbackGoogleWalletOnboarding);
/**
 * Only writes, so a component that uses it doesn't render again when the moment changes.
 */
export const useSetCashbackGoogleWalletOnboarding = () => useSetAtom(cashbackGoogleWalletOnboarding);
