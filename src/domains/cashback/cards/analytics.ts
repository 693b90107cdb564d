/*
 * Declares the analytics events for cashback cards and the data each one carries. The names of the
 * members follow from the keys: cashback_card_activated becomes cashbackCardActivatedEvent, so
 * renaming a key also breaks its users.
 */
import { events, withData } from '@/core/analytics/events';
import { CARD } from '../shared/analytics';

export const cardsEvents = events(CARD, {
  cashback_card_activation_clicked: withData<{ card_id: string }>('1-0-1'),
  cashback_card_activated: withData<{ card_id: string }>('1-0-1'),
  cashback_card_apple_wallet_alert_viewed: withData<{ alert_already_dismissed: boolean }>('1-0-0'),
  cashback_card_apple_wallet_add_button_clicked: '1-0-0',
  cashback_card_apple_wallet_alert_dismissed: '1-0-0',
  cashback_card_google_wallet_alert_viewed: withData<{ alert_already_dismissed: boolean }>('1-0-0'),
  cashback_card_google_wallet_add_button_clicked: '1-0-0',
  cashback_card_google_wallet_alert_dismissed: '1-0-0',
});

/**
 * The activation events have no hooks here, because cardActivation tracks them through
 * cardsEvents, outside any component.
 */
export const {
  useTrackCashbackCardAppleWalletAddButtonClicked,
  useTrackCashbackCardAppleWalletAlertDismissed,
  useTrackCashbackCardAppleWalletAlertViewedOnce,
  useTrackCashbackCardGoogleWalletAddButtonClicked,
  useTrackCashbackCardGoogleWalletAlertDismissed,
  useTrackCashbackCardGoogleWalletAlertViewedOnce,
} = cardsEvents;
