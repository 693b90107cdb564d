/*
 * Registers the wallet pages' analytics events under CARD and hands out a tracking hook for each.
 */
import { events } from '@/core/analytics/events';
import { CARD } from '../shared/analytics';

export const walletEvents = events(CARD, {
  cashback_wallet_page_viewed: '1-0-1',
  cashback_insights_button_clicked: '1-0-0',
  cashback_wallet_introducing_magic_button_clicked: '1-0-0',
  cashback_transaction_details_you_won_magic_button_clicked: '1-0-0',
});

/**
 * Hook names follow the event keys: cashback_wallet_page_viewed becomes
 * useTrackCashbackWalletPageViewed.
 */
export const {
  useTrackCashbackInsightsButtonClicked,
  useTrackCashbackTransactionDetailsYouWonMagicButtonClicked,
  useTrackCashbackWalletIntroducingMagicButtonClicked,
  useTrackCashbackWalletPageViewed,
} = walletEvents;
