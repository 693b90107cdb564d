/*
 * Decides whether a card can be added to Apple Wallet and shows the offer for it. CardRows calls
 * the hook first, waits on its loading state, and passes the result to the component if canAdd is
 * true. A press on the offer runs add from the hook, which refreshes the status on success and
 * opens the success page if the customer is still there.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { captureMessage } from '@/core/crash';
import { FeatureId, useBooleanFlagValue } from '@/core/flags';
import { useNavigation } from '@/core/navigation';
import { InfoAlert } from '@/components/dialogs';
import { useIsOpen } from '@/components/hooks';
import { OnboardingRoutes } from '../../onboarding/routeNames';
import {
  AppleWalletOffer,
  canAddToAppleWallet,
  useAddToAppleWallet,
  useAddToAppleWalletDismissed,
  useAppleWalletStatus,
  useListenForAppleWalletChanges,
} from '../../phone-wallets';
import { PhoneWalletsRoutes } from '../../phone-wallets/routeNames';
import { cashbackCardCustomerEntity } from '../../shared/analytics';
import {
  useTrackCashbackCardAppleWalletAddButtonClicked,
  useTrackCashbackCardAppleWalletAlertDismissed,
} from '../analytics';
import type { CashbackCardType } from '../types';
import type { useCards } from './useCards';

/**
 * The id tells the tests whether the customer has dismissed the offer, as it stays on the screen
 * either way.
 */
export const TEST = {
  NOT_DISMISSED: 'cashback-cards-apple-wallet-not-dismissed',
  DISMISSED: 'cashback-cards-apple-wallet-dismissed',
};

/** Whether a card can be added to Apple Wallet. Checked at each visit and whenever the wallet changes. */
export function useAppleWallet(card: CashbackCardType, walletId: string) {
  const { navigate } = useNavigation();
  const isOffered = useBooleanFlagValue(FeatureId.CASHBACK_APPLE_WALLET, false);
  const [status, refresh] = useAppleWalletStatus();
  // Turns false when the screen loses focus and true on return, which makes the effect below ask
  // again at each visit.
  const isDue = useIsFocused() && isOffered;
  // An effect event sees the latest card without being a dependency, so a new card object alone
  // doesn't start another check.
  const ask = useEffectEvent(() => void refresh(card));
  useEffect(() => {
    if (isDue) ask();
  }, [isDue]);
  useListenForAppleWalletChanges(() => {
    if (isOffered && card.providerId && card.holderDetails.mobile) void refresh(card);
  });
  // Read through `.current` when the wallet answers, because a value captured at the press could
  // be out of date by then.
  const isOpen = useIsOpen();
  const [add, { loading }] = useAddToAppleWallet({
    onError: () =>
      void InfoAlert('There was a problem adding your cashback card to Apple Wallet. Please try agin later.'),
    onSuccess() {
      void refresh(card);
      captureMessage(`Card id "${card.id}" successfully added to Apple Wallet`);
      // Skipped once the screen has closed, so that a late success doesn't pull the customer away
      // from another page.
      if (isOpen.current) navigate(PhoneWalletsRoutes.AddToAppleSuccess, { walletId });
    },
  });
  // Without the isOffered check, isLoading would stay true while the flag is off, since no status
  // is requested on focus then, and CardRows would sit out its wait for nothing.
  return {
    isLoading: isOffered && status === undefined,
    canAdd: isOffered && canAddToAppleWallet(status),
    status,
    add,
    isAdding: loading,
  };
}

/**
 * The wallet state comes from the parent because CardRows needs it before it decides whether and
 * where to render the offer.
 */
type Props = {
  card: CashbackCardType;
  walletId: string;
  wallet: ReturnType<typeof useAppleWallet>;
  trackViewed: ReturnType<typeof useCards>['trackAppleOffer'];
};

export function AppleWallet({ card, walletId, wallet, trackViewed }: Props) {
  const { navigate } = useNavigation();
  const [isDismissed, setDismissed] = useAddToAppleWalletDismissed();
  const trackAdd = useTrackCashbackCardAppleWalletAddButtonClicked();
  const trackDismissed = useTrackCashbackCardAppleWalletAlertDismissed();
  // Reads the dismissal and walletId as they are when the effect runs, without listing them as
  // dependencies.
  const view = useEffectEvent(() =>
    trackViewed(
      { alert_already_dismissed: isDismissed },
      { contexts: [cashbackCardCustomerEntity({ wallet_id: walletId })] },
    ),
  );
  // The empty list ties the tracking to mounting. CardRows renders a dismissed offer in a
  // different place, so moving there mounts it anew and calls trackViewed again, now with
  // alert_already_dismissed as true.
  useEffect(() => view(), []);
  return (
    <AppleWalletOffer
      testID={isDismissed ? TEST.DISMISSED : TEST.NOT_DISMISSED}
      status={wallet.status}
      isAdding={wallet.isAdding}
      onAdd={() => {
        // Tracks the press itself, before the outcome is known, so cancelled and failed attempts
        // count too.
        trackAdd();
        void wallet.add(card);
      }}
      onUpdateCardHolder={() => {
        trackDismissed();
        navigate(OnboardingRoutes.ViewCardholderDetails, { walletId, cardId: card.id });
      }}
      onDismiss={isDismissed ? undefined : setDismissed}
    />
  );
}
