/*
 * Declares the analytics events and entities for manual top-ups, automatic top-ups and
 * experiments, and turns them into tracking hooks and entity builders. Names are paired with a
 * version string, and `withData` adds the type of the payload where an event or entity carries
 * one. `moneyEvents` merges the groups for the card with those for the experiments, and the
 * destructuring at the end exports its members one by one, so that a screen can import just the
 * hook it calls.
 */
import { entities, events, withData } from '@/core/analytics/events';
import { CARD } from '../shared/analytics';

/**
 * Shared by the experiment events and their metadata entities, which have to stay under the same
 * name.
 */
const EXPERIMENTS = 'ro.zo.va.external.optimizely';

/**
 * The groups are spread into one object, so a generated name must be unique across all of them. On
 * a clash the later group would silently replace the earlier one.
 */
export const moneyEvents = {
  ...events(CARD, {
    cashback_topup_page_viewed: '1-0-1',
    cashback_topup_quick_action_clicked: withData<{
      quick_action_amount: string;
      quick_action_options_variant_id?: string;
    }>('1-0-0'),
    cashback_topup_submitted: withData<{ topup_method: 'DEBIT_CARD' }>('1-0-2'),
    cashback_topup_success_page_viewed: withData<{ topup_method: 'DEBIT_CARD' | 'OPEN_BANKING' }>('1-0-2'),
    cashback_topup_open_banking_initiate_failed: '1-0-0',
    cashback_topup_open_banking_payment_failed: '1-0-0',
    cashback_topup_open_banking_aborted: '1-0-0',
    cashback_auto_topup_page_viewed: '1-0-1',
    cashback_auto_topup_view_details_clicked: '1-0-1',
    cashback_auto_topup_add_low_balance_page_viewed: '1-0-1',
    cashback_auto_topup_add_weekly_page_viewed: '1-0-1',
    cashback_auto_topup_add_monthly_page_viewed: '1-0-1',
    cashback_auto_topup_add_amount_changed: '1-0-1',
    cashback_auto_topup_add_threshold_changed: withData<{ threshold: number }>('1-0-1'),
    cashback_auto_topup_add_day_changed: withData<{ day: number; auto_topup_type: string }>('1-0-1'),
    cashback_auto_topup_add_payment_method_changed: '1-0-1',
    cashback_auto_topup_add_submitted: '1-0-1',
    cashback_auto_topup_added: '1-0-1',
    cashback_auto_topup_add_error_message_viewed: '1-0-1',
    cashback_auto_topup_details_active_clicked: '1-0-1',
    cashback_auto_topup_details_delete_clicked: '1-0-1',
  }),
  ...entities(CARD, {
    /** The amount in pence. */
    cashback_card_auto_topup: withData<{ auto_topup_type: string; amount?: number }>('1-0-1'),
  }),
  ...events(EXPERIMENTS, {
    optimizely_event_tracked: withData<{
      experiment_key: string;
      event_key: string;
      user_id: string;
      /**
       * A string, so a numeric value has to be converted before it is tracked.
       */
      value: string;
    }>('1-0-2'),
    optimizely_decision_called: withData<{
      experiment_key: string;
      /**
       * Optional, so a decision without a variation can still be reported through `enabled`.
       */
      variation_key?: string;
      enabled: boolean;
      user_id: string;
    }>('1-0-2'),
  }),
  ...entities(EXPERIMENTS, {
    optimizely_decision_called_metadata: '1-0-2',
    optimizely_event_tracked_metadata: '1-0-2',
  }),
};

/**
 * The names follow from the keys above: `cashback_topup_submitted` becomes
 * `useTrackCashbackTopupSubmitted`, and `cashback_card_auto_topup` becomes
 * `cashbackCardAutoTopupEntity`. Renaming a key therefore means renaming its export here and at
 * its callers.
 */
export const {
  cashbackCardAutoTopupEntity,
  useTrackCashbackAutoTopupAddAmountChanged,
  useTrackCashbackAutoTopupAddDayChanged,
  useTrackCashbackAutoTopupAddErrorMessageViewed,
  useTrackCashbackAutoTopupAddLowBalancePageViewed,
  useTrackCashbackAutoTopupAddMonthlyPageViewed,
  useTrackCashbackAutoTopupAddPaymentMethodChanged,
  useTrackCashbackAutoTopupAddSubmitted,
  useTrackCashbackAutoTopupAddThresholdChanged,
  useTrackCashbackAutoTopupAddWeeklyPageViewed,
  useTrackCashbackAutoTopupAdded,
  useTrackCashbackAutoTopupDetailsActiveClicked,
  useTrackCashbackAutoTopupDetailsDeleteClicked,
  useTrackCashbackAutoTopupPageViewed,
  useTrackCashbackAutoTopupViewDetailsClicked,
  useTrackCashbackTopupOpenBankingAborted,
  useTrackCashbackTopupOpenBankingInitiateFailed,
  useTrackCashbackTopupOpenBankingPaymentFailed,
  useTrackCashbackTopupPageViewed,
  useTrackCashbackTopupQuickActionClicked,
  useTrackCashbackTopupSubmitted,
  useTrackCashbackTopupSuccessPageViewed,
  useTrackOptimizelyDecisionCalledOnce,
  useTrackOptimizelyEventTracked,
} = moneyEvents;
