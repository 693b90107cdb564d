/*
 * Renders the contactless rows at the end of the limits screen. The row for the physical card is
 * always there, while the phone wallet rows need both a feature flag and the matching operating
 * system. The amounts arrive in pence and are formatted here, since Limit takes finished text.
 */
import { FeatureId, useBooleanFlagValue } from '@/core/flags';
import { deviceInfo } from '@/core/platform/device';
import { formatPenceToPounds } from '@/components/formatters';
import { Limit } from './Limit';
import type { CbcLimitsQuery } from './limits.generated';

/** 0 and null mean that there is no limit. */
const read = (limit?: number | null) => (limit ? formatPenceToPounds(limit) : 'Unlimited');

/** The limits for contactless payments with the card and with this phone's wallet. */
export function ContactlessLimits({ limits }: { limits: CbcLimitsQuery['limits'] | undefined }) {
  // Both flags are read on every phone, since hooks can't be called conditionally. The system is
  // checked later: on an Android phone with only the Apple flag on, just the physical card's row
  // appears.
  const hasAppleWallet = useBooleanFlagValue(FeatureId.CASHBACK_APPLE_WALLET, false);
  const hasGoogleWallet = useBooleanFlagValue(FeatureId.CASHBACK_GOOGLE_WALLET, false);
  return (
    <>
      <Limit label="Maximum contactless transaction (physical card):" value={read(limits?.contactless)} />
      {hasAppleWallet && deviceInfo.os === 'ios' && (
        <Limit
          label="Maximum contactless transaction (Apple Pay):"
          value={read(limits?.contactlessApplePay)}
        />
      )}
      {hasGoogleWallet && deviceInfo.os === 'android' && (
        <>
          <Limit
            label="Maximum contactless transaction (Google Pay with locked phone):"
            value={read(limits?.contactlessGooglePayLocked)}
          />
          <Limit
            label="Maximum contactless transaction (Google Pay with unlocked phone):"
            value={read(limits?.conctactlessGooglePayUnlocked)}
          />
        </>
      )}
    </>
  );
}
