/*
 * Declares the analytics events of the insights and prize draw screens and hands out one tracking
 * hook for each. The map of event names goes through `events` together with `CARD`, and the hooks
 * are then taken off the result by name. Events wrapped in `withData` carry a typed payload; the
 * others are tracked with an empty object.
 */
import { events, withData } from '@/core/analytics/events';
import { CARD } from '../shared/analytics';

export const rewardsEvents = events(CARD, {
  cashback_insights_average_monthly_cashback_selection_changed: withData<{
    month_range_selected: 3 | 6 | 12;
  }>('1-0-0'),
  cashback_insights_top_retail_partners_selection_changed: withData<{ month_range_selected: 3 | 6 | 12 }>(
    '1-0-0',
  ),
  cashback_insights_view_retailers_button_clicked: '1-0-0',
  cashback_insights_raf_button_clicked: '1-0-0',
  cashback_magic_total_winnings_changed: withData<{ day_range_selected: 'ALL_TIME' | '7' | '30' }>('1-0-0'),
  cashback_magic_biggest_winners_changed: withData<{ month_range_selected: 'ALL_TIME' | '3' | '6' }>('1-0-0'),
  cashback_magic_todays_winners_carousel_swiped: '1-0-0',
  cashback_magic_terms_button_clicked: '1-0-0',
  cashback_magic_retail_partners_button_clicked: '1-0-0',
  cashback_magic_congrats_screen_dismissed: '1-0-0',
  cashback_magic_congrats_transaction_details_button_clicked: '1-0-0',
});

/**
 * The hook names follow from the keys above: `cashback_insights_raf_button_clicked` becomes
 * `useTrackCashbackInsightsRafButtonClicked`. Renaming a key therefore means renaming its hook
 * here.
 */
export const {
  useTrackCashbackInsightsAverageMonthlyCashbackSelectionChanged,
  useTrackCashbackInsightsRafButtonClicked,
  useTrackCashbackInsightsTopRetailPartnersSelectionChanged,
  useTrackCashbackInsightsViewRetailersButtonClicked,
  useTrackCashbackMagicBiggestWinnersChanged,
  useTrackCashbackMagicCongratsScreenDismissed,
  useTrackCashbackMagicCongratsTransactionDetailsButtonClicked,
  useTrackCashbackMagicRetailPartnersButtonClicked,
  useTrackCashbackMagicTermsButtonClicked,
  useTrackCashbackMagicTodaysWinnersCarouselSwiped,
  useTrackCashbackMagicTotalWinningsChanged,
} = rewardsEvents;
