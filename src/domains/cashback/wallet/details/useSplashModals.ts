/*
 * Gathers from several domains which prompts are due and puts them on a shared stack, each with a
 * callback that navigates to its screen. The visibility hooks supply the conditions and often the
 * data that the screen needs. Three effects then run in the order they are written: withdraw a
 * prompt that is settled, report the wallet as shown, add what is due. That order matters, since
 * adding may open a prompt at once.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useNavigation } from '@/core/navigation';
import { useCardholderOnboardingVisibility } from '../../cards';
import { CardsRoutes } from '../../cards/routeNames';
import {
  useAppleWalletOnboardingVisibility,
  useAppleWalletVerificationVisibility,
  useGoogleWalletOnboardingVisibility,
} from '../../phone-wallets';
import { PhoneWalletsRoutes } from '../../phone-wallets/routeNames';
import { useMagicTransactionVisibility } from '../../rewards';
import { RewardsRoutes } from '../../rewards/routeNames';
import {
  addToSplashModalsStack,
  CashbackSplashModals as Modals,
  showWallet,
  withdrawSplashModal,
} from '../../shared/prompts';
import { usePushNotificationsRequestVisibility } from '../permission/usePushNotificationsRequestVisibility';
import { WalletRoutes } from '../routeNames';
import { useGetCbcWalletQuery } from './walletDetails.generated';

/** Opens the prompts that are due for the customer, one at a time, while the wallet is in front. */
export function useSplashModals(walletId: string) {
  const { navigate } = useNavigation();
  const { data } = useGetCbcWalletQuery({ variables: { walletId }, context: { withCastleToken: true } });
  // Undefined while loading, and null if the wallet has no list of cards.
  const cards = data?.wallet?.cards;
  const isPermissionDue = usePushNotificationsRequestVisibility();
  const [isWinDue, win] = useMagicTransactionVisibility(walletId);
  const isMobileDue = useCardholderOnboardingVisibility(cards);
  const [isAppleDue, appleCards] = useAppleWalletOnboardingVisibility(walletId);
  const [isVerificationDue, paymentPasses] = useAppleWalletVerificationVisibility(walletId);
  const [isGoogleDue, googleCard] = useGoogleWalletOnboardingVisibility(walletId);

  // Has to run before the effect below, which opens the next prompt.
  const isMobileSettled = Boolean(cards) && !isMobileDue;
  // Without a list of cards nothing is withdrawn, because a missing answer doesn't show that the
  // prompt is done. An empty list does count as an answer.
  useEffect(() => {
    if (isMobileSettled) withdrawSplashModal(Modals.EditCardholderOnboardingModal, walletId);
  }, [isMobileSettled, walletId]);

  const isFocused = useIsFocused();
  // Focus alone isn't enough: a wallet that is still loading or wasn't found doesn't count as
  // shown.
  const isInFront = isFocused && Boolean(data?.wallet);
  // What showWallet returns becomes the effect's cleanup, so it runs when the page loses focus,
  // closes or turns to another wallet.
  useEffect(() => (isInFront ? showWallet(walletId) : undefined), [isInFront, walletId]);

  const about = { walletId };
  // Order: the first prompt opens at once, the others follow, last in, first out.
  useEffect(() => {
    // This effect has no dependency list and runs after each render, so a prompt that stays due is
    // handed over again. If permission, win and mobile are due together, permission opens first,
    // then mobile, then the win. This prompt is also the one added without a wallet, as it
    // concerns the whole app.
    if (isPermissionDue) {
      addToSplashModalsStack(Modals.PushNotificationsPermissionRequest, () =>
        navigate(WalletRoutes.PushNotificationsPermissionRequest),
      );
    }
    // The transaction's id is passed along, so two wins in the same wallet can be told apart.
    if (isWinDue && win) {
      addToSplashModalsStack(Modals.MagicModal, () => navigate(RewardsRoutes.MagicModal, win), {
        walletId,
        about: win.transactionId,
      });
    }
    if (isMobileDue) {
      addToSplashModalsStack(
        Modals.EditCardholderOnboardingModal,
        () => navigate(CardsRoutes.EditCardholderOnboardingModal, { walletId }),
        about,
      );
    }
    // Being due isn't enough here: the screen gets the cards as a parameter, so an empty list adds
    // no prompt.
    if (isAppleDue && appleCards.length > 0) {
      addToSplashModalsStack(
        Modals.AddToAppleOnboarding,
        () => navigate(PhoneWalletsRoutes.AddToAppleOnboarding, { cards: appleCards, walletId }),
        about,
      );
    }
    if (isVerificationDue && paymentPasses.length > 0) {
      addToSplashModalsStack(
        Modals.AddToAppleVerification,
        () => navigate(PhoneWalletsRoutes.AddToAppleVerification, { paymentPasses, walletId }),
        about,
      );
    }
    if (isGoogleDue && googleCard) {
      // Counts all cards of the wallet, not just those for Google. With one card it is true; with
      // two, or before the cards are known, it is false.
      const isSingleCard = cards?.length === 1;
      addToSplashModalsStack(
        Modals.AddToGoogleOnboarding,
        () =>
          navigate(PhoneWalletsRoutes.AddToGoogleOnboarding, { card: googleCard, isSingleCard, walletId }),
        about,
      );
    }
  });
}
