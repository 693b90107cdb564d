/*
 * Checks whether a card can go into Google Wallet and draws the offer to add it. The hook asks for
 * the card's token status while the screen is in focus, the flag is on, the card has a
 * `providerId` and no attempt to add it is running. Its result reaches the component as `wallet`,
 * and a press hands the last known status back to `add`. Dismissal is independent of that status:
 * a dismissed offer is still drawn, but with another test ID and no dismiss handler.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { FeatureId, useBooleanFlagValue } from '@/core/flags';
import {
  AddToGoogleWalletButton,
  GoogleWalletCheckResult,
  useAddToGoogleWallet,
  useAddToGoogleWalletDismissed,
  checkGoogleWalletTokenStatus,
  WalletOffer,
} from '../../phone-wallets';
import { cashbackCardCardholderEntity, cashbackCardCustomerEntity } from '../../shared/analytics';
import {
  useTrackCashbackCardGoogleWalletAddButtonClicked,
  useTrackCashbackCardGoogleWalletAlertDismissed,
  useTrackCashbackCardGoogleWalletAlertViewedOnce,
} from '../analytics';
import type { CashbackCardType } from '../types';

export const TEST = {
  NOT_DISMISSED: 'cashback-cards-google-wallet-not-dismissed',
  DISMISSED: 'cashback-cards-google-wallet-dismissed',
  ROW: 'cashback-cards-google-wallet',
  ADD: 'cashback-cards-google-wallet-button',
  DISMISS: 'cashback-cards-google-wallet-dismiss',
};

const { tokenNotFound, verificationNeeded } = GoogleWalletCheckResult;

/** Whether a card can be added to Google Wallet. Checked at each visit and after each attempt to add it. */
export function useGoogleWallet({ id, providerId }: CashbackCardType) {
  const isOffered = useBooleanFlagValue(FeatureId.CASHBACK_GOOGLE_WALLET, false);
  const [add, { loading }] = useAddToGoogleWallet();
  // Stays undefined until the first answer. A repeated check keeps the old status meanwhile, so
  // `isLoading` doesn't come back for it.
  const [status, setStatus] = useState<GoogleWalletCheckResult>();
  // An attempt to add the card, or a loss of focus, makes this false. When it turns true again,
  // the effect below runs anew, and that is what repeats the check.
  const isDue = useIsFocused() && isOffered && Boolean(providerId) && !loading;
  useEffect(() => {
    if (!isDue) return;
    // The cleanup clears this when the card changes or the check is no longer due, so a late
    // answer can't overwrite the status with an outdated one.
    let isWanted = true;
    void checkGoogleWalletTokenStatus({ id, providerId }).then((result) => isWanted && setStatus(result));
    return () => {
      isWanted = false;
    };
  }, [isDue, id, providerId]);
  return {
    isLoading: isDue && status === undefined,
    canAdd: status === tokenNotFound || status === verificationNeeded,
    status,
    add,
    isAdding: loading,
  };
}

type Props = { card: CashbackCardType; walletId: string; wallet: ReturnType<typeof useGoogleWallet> };

/** Offers to add the card to Google Wallet. */
export function GoogleWallet({ card, walletId, wallet }: Props) {
  const [isDismissed, setDismissed] = useAddToGoogleWalletDismissed();
  const trackViewed = useTrackCashbackCardGoogleWalletAlertViewedOnce();
  const trackAdd = useTrackCashbackCardGoogleWalletAddButtonClicked();
  const trackDismissed = useTrackCashbackCardGoogleWalletAlertDismissed();
  const customer = cashbackCardCustomerEntity({ wallet_id: walletId });
  const about = { contexts: [customer, cashbackCardCardholderEntity({ card_id: card.id })] };
  // An effect event reads the current `isDismissed` without being a dependency, so the effect
  // below can keep its empty list and run on mount, not after a dismissal.
  const view = useEffectEvent(() =>
    trackViewed({ alert_already_dismissed: isDismissed }, { contexts: [customer] }),
  );
  useEffect(() => view(), []);
  return (
    <WalletOffer
      title="Google Pay"
      subtitle="With Google Pay, you can pay quickly and easily with your Cashback Card right from your phone or smart watch."
      isQuiet={card.blocked}
      testIDs={{
        container: isDismissed ? TEST.DISMISSED : TEST.NOT_DISMISSED,
        row: TEST.ROW,
        dismiss: TEST.DISMISS,
      }}
      onDismiss={
        isDismissed
          ? undefined
          : () => {
              trackDismissed({}, about);
              setDismissed(true);
            }
      }
    >
      <AddToGoogleWalletButton
        testID={TEST.ADD}
        disabled={card.blocked}
        loading={wallet.isAdding}
        onPress={() => {
          trackAdd({}, about);
          void wallet.add(card, wallet.status);
        }}
      />
    </WalletOffer>
  );
}
