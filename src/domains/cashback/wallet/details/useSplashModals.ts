import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useNavigation } from '@/core/navigation';
import { useGetCbcWalletQuery } from '../../account.generated';
import {
  useAppleWalletOnboardingVisibility,
  useAppleWalletVerificationVisibility,
} from '../../phone-wallets/apple-onboarding/visibility';
import { useGoogleWalletOnboardingVisibility } from '../../phone-wallets/google/useGoogleWalletOnboardingVisibility';
import { CashbackRoutes } from '../../routeNames';
import {
  addToSplashModalsStack,
  CashbackSplashModals as Modals,
  showWallet,
  withdrawSplashModal,
} from '../../splash';
import { useCardholderOnboardingVisibility } from '../../splash/useCardholderOnboardingVisibility';
import { useMagicTransactionVisibility } from '../../splash/useMagicTransactionVisibility';
import { usePushNotificationsRequestVisibility } from '../permission/usePushNotificationsRequestVisibility';

/** Asks and tells the customer what is due, one thing at a time, while the wallet is in front. */
export function useSplashModals(walletId: string) {
  const { navigate } = useNavigation();
  const { data } = useGetCbcWalletQuery({ variables: { walletId }, context: { withCastleToken: true } });
  const cards = data?.wallet?.cards;
  const isPermissionDue = usePushNotificationsRequestVisibility();
  const [isWinDue, win] = useMagicTransactionVisibility(walletId);
  const isMobileDue = useCardholderOnboardingVisibility(cards);
  const [isAppleDue, appleCards] = useAppleWalletOnboardingVisibility(walletId);
  const [isVerificationDue, paymentPasses] = useAppleWalletVerificationVisibility(walletId);
  const [isGoogleDue, googleCard] = useGoogleWalletOnboardingVisibility(walletId);

  // Before the wallet is in front again, which opens the next prompt.
  const isMobileSettled = Boolean(cards) && !isMobileDue;
  useEffect(() => {
    if (isMobileSettled) withdrawSplashModal(Modals.EditCardholderOnboardingModal, walletId);
  }, [isMobileSettled, walletId]);

  const isFocused = useIsFocused();
  const isInFront = isFocused && Boolean(data?.wallet);
  useEffect(() => (isInFront ? showWallet(walletId) : undefined), [isInFront, walletId]);

  const about = { walletId };
  // Of those that become due together, the first opens at once and the others after it, the last one first.
  useEffect(() => {
    if (isPermissionDue) {
      addToSplashModalsStack(Modals.PushNotificationsPermissionRequest, () =>
        navigate(CashbackRoutes.PushNotificationsPermissionRequest),
      );
    }
    if (isWinDue && win) {
      addToSplashModalsStack(Modals.MagicModal, () => navigate(CashbackRoutes.MagicModal, win), {
        walletId,
        about: win.transactionId,
      });
    }
    if (isMobileDue) {
      addToSplashModalsStack(
        Modals.EditCardholderOnboardingModal,
        () => navigate(CashbackRoutes.EditCardholderOnboardingModal, { walletId }),
        about,
      );
    }
    if (isAppleDue && appleCards.length > 0) {
      addToSplashModalsStack(
        Modals.AddToAppleOnboarding,
        () => navigate(CashbackRoutes.AddToAppleOnboarding, { cards: appleCards, walletId }),
        about,
      );
    }
    if (isVerificationDue && paymentPasses.length > 0) {
      addToSplashModalsStack(
        Modals.AddToAppleVerification,
        () => navigate(CashbackRoutes.AddToAppleVerification, { paymentPasses, walletId }),
        about,
      );
    }
    if (isGoogleDue && googleCard) {
      const isSingleCard = cards?.length === 1;
      addToSplashModalsStack(
        Modals.AddToGoogleOnboarding,
        () => navigate(CashbackRoutes.AddToGoogleOnboarding, { card: googleCard, isSingleCard, walletId }),
        about,
      );
    }
  });
}
