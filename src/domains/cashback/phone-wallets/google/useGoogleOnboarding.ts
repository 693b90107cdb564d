/*
 * Runs the screen that offers to add a card to Google Wallet, and gives its view the state and
 * actions to bind. Opening the screen stores the moment of the offer, which
 * `useGoogleWalletOnboardingVisibility` reads so that it doesn't offer again. From there `add`
 * either adds the one card directly or leads to the list of cards, and both `close` and a
 * successful add end on the wallet's details.
 */
import { useEffect } from 'react';
import { useNavigation, useRouteParams } from '@/core/navigation';
import { now } from '@/core/platform/clock';
import { useIsOpen, usePromiseState } from '@/components/hooks';
import { CardsRoutes } from '../../cards/routeNames';
import { cashbackCardCardholderEntity, cashbackCardCustomerEntity } from '../../shared/analytics';
import { CashbackSplashModals, useRegisterSplashModal } from '../../shared/prompts';
import { WalletRoutes } from '../../wallet/routeNames';
import {
  useTrackCashbackGoogleWalletOnboardingAddButtonClicked,
  useTrackCashbackGoogleWalletOnboardingScreenDismissed,
} from '../analytics';
import { useSetCashbackGoogleWalletOnboarding } from '../phoneWalletPreferences';
import { PhoneWalletsRoutes } from '../routeNames';
import { checkGoogleWalletTokenStatus } from './tokenStatus';
import { useAddToGoogleWallet } from './useAddToGoogleWallet';

export function useGoogleOnboarding() {
  const { card, isSingleCard, walletId } = useRouteParams(PhoneWalletsRoutes.AddToGoogleOnboarding);
  const { navigate } = useNavigation();
  const isOpen = useIsOpen();
  useRegisterSplashModal(CashbackSplashModals.AddToGoogleOnboarding);

  const remember = useSetCashbackGoogleWalletOnboarding();
  // Remembers that this phone has made the offer, whatever the customer does next.
  useEffect(() => remember(new Date(now())), [remember]);

  const trackAdd = useTrackCashbackGoogleWalletOnboardingAddButtonClicked();
  const trackDismissed = useTrackCashbackGoogleWalletOnboardingScreenDismissed();
  const about = {
    contexts: [
      cashbackCardCustomerEntity({ wallet_id: walletId }),
      // The card is missing when a link has opened the screen.
      ...(card ? [cashbackCardCardholderEntity({ card_id: card.id })] : []),
    ],
  };

  const showWallet = () => {
    // If the customer has left the screen meanwhile, nothing opens.
    if (isOpen.current) navigate(WalletRoutes.WalletDetails, { walletId });
  };
  const showCards = () => navigate(CardsRoutes.WalletCards, { walletId });
  const [addToWallet, { loading }] = useAddToGoogleWallet({ onSuccess: showWallet });
  // A press without a card ends before it is tracked. `isSingleCard` is optional, so when it is
  // missing the customer goes to the list of cards.
  const [add, isPending] = usePromiseState(async () => {
    if (!card) return;
    trackAdd({}, about);
    if (isSingleCard) await addToWallet(card, await checkGoogleWalletTokenStatus(card));
    else showCards();
  });

  // `isPending` covers the whole press, including the token check that runs before `addToWallet`
  // is called, so the button stays busy without a gap between the two.
  return {
    hasCard: card !== undefined,
    isAdding: loading || isPending,
    add: () => void add(),
    showCards,
    close: () => {
      trackDismissed({}, about);
      showWallet();
    },
  };
}
