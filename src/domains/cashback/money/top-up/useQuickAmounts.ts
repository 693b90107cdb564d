/*
 * Splits a flag's value into preset amounts and reports the experiment around them to analytics.
 * The decision is sent from an effect at mount. A press starts a timer, and `report` sends two
 * events once that runs out. The decision and the later event carry the same experiment key and
 * account number, so that presses can be matched to the variant.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { FeatureId, useFlagDetails } from '@/core/flags';
import { useAccount } from '@/core/session/state/account';
import { cashbackCardCustomerEntity } from '../../shared/analytics';
import {
  useTrackCashbackTopupQuickActionClicked,
  useTrackOptimizelyDecisionCalledOnce,
  useTrackOptimizelyEventTracked,
} from '../analytics';

const EXPERIMENT = 'cashback_topup_quick_actions';
/** Milliseconds. Of several amounts pressed quickly, only the last one is tracked. */
const SETTLING_TIME = 300;

/** The amounts that an experiment offers, in pounds. */
export function useQuickAmounts(walletId: string) {
  const { value, variant } = useFlagDetails(FeatureId.CASHBACK_TOP_UP_QUICK_ACTIONS, '');
  const { accountNumber } = useAccount();
  const trackClicked = useTrackCashbackTopupQuickActionClicked();
  const trackEvent = useTrackOptimizelyEventTracked();
  const trackDecision = useTrackOptimizelyDecisionCalledOnce();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  // As an effect event, this reads the variant and account number without being a dependency, so
  // the effect below doesn't run again when they change.
  const decide = useEffectEvent(() =>
    trackDecision({
      experiment_key: EXPERIMENT,
      variation_key: variant,
      enabled: true,
      user_id: accountNumber,
    }),
  );
  useEffect(() => void decide(), []);

  const report = (amount: string) => {
    trackClicked(
      { quick_action_amount: amount, quick_action_options_variant_id: variant },
      { contexts: [cashbackCardCustomerEntity({ wallet_id: walletId })] },
    );
    trackEvent({
      experiment_key: EXPERIMENT,
      event_key: 'cashback_topup_quick_action_clicked',
      user_id: accountNumber,
      value: amount,
    });
  };
  // Splitting an empty flag value gives one empty string. The filter drops it, so the list is
  // empty then, and "10,,20" gives two amounts.
  return {
    quickAmounts: value.split(',').filter(Boolean),
    // Each press cancels the timer of the one before: "10" and, 100 ms later, "20" reports "20"
    // alone, 300 ms after the second press. Without a variant no timer starts.
    trackQuickAmount(amount: string) {
      clearTimeout(timer.current);
      if (variant) timer.current = setTimeout(() => report(amount), SETTLING_TIME);
    },
  };
}
