/*
 * Holds the logic of the screen that offers Apple Wallet: it records that the offer was seen,
 * tracks the customer's choice and adds the card. A success leads to the success page and a
 * failure to an alert, while closing leads back to the wallet. The screen gets back only the
 * loading state and two handlers.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useNavigation } from '@/core/navigation';
import { now } from '@/core/platform/clock';
import { InfoAlert } from '@/components/dialogs';
import { useIsOpen } from '@/components/hooks';
import { cashbackCardCardholderEntity, cashbackCardCustomerEntity } from '../../shared/analytics';
import { CashbackSplashModals, useRegisterSplashModal } from '../../shared/prompts';
import { WalletRoutes } from '../../wallet/routeNames';
import {
  useTrackCashbackAppleWalletOnboardingAddButtonClicked,
  useTrackCashbackAppleWalletOnboardingScreenDismissed,
} from '../analytics';
import { useAddToAppleWallet } from '../apple/useAddToAppleWallet';
import { useSetCashbackAppleWalletOnboarding } from '../phoneWalletPreferences';
import { PhoneWalletsRoutes } from '../routeNames';
import type { PhoneWalletCard } from '../types';

export function useAppleOnboarding(walletId: string) {
  const { navigate } = useNavigation();
  const isOpen = useIsOpen();
  useRegisterSplashModal(CashbackSplashModals.AddToAppleOnboarding);

  const remember = useSetCashbackAppleWalletOnboarding();
  // The offer counts as made as soon as the screen has focus, whatever the customer does next;
  // useAppleWalletOnboardingVisibility then stops offering. The stable callback keeps the effect
  // from running again at each render.
  useFocusEffect(useCallback(() => remember(new Date(now())), [remember]));

  const customer = cashbackCardCustomerEntity({ wallet_id: walletId });
  const trackAdd = useTrackCashbackAppleWalletOnboardingAddButtonClicked();
  const trackDismissed = useTrackCashbackAppleWalletOnboardingScreenDismissed();
  const [add, { loading }] = useAddToAppleWallet({
    onError: () =>
      void InfoAlert(
        'There was a problem adding your cashback card to Apple Wallet. Please try again later.',
      ),
    // If the customer has left the screen meanwhile, nothing opens.
    onSuccess: () => isOpen.current && navigate(PhoneWalletsRoutes.AddToAppleSuccess, { walletId }),
  });

  return {
    loading,
    handleClose: () => {
      trackDismissed({}, { contexts: [customer] });
      navigate(WalletRoutes.WalletDetails, { walletId });
    },
    // The press is tracked before the attempt, so failed attempts count as well. The card ID is
    // added to the context here, as the card is known only now.
    handleAddToAppleWallet: (card: PhoneWalletCard) => {
      trackAdd({}, { contexts: [customer, cashbackCardCardholderEntity({ card_id: card.id })] });
      void add(card);
    },
  };
}
