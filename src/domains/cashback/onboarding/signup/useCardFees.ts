import { FeatureId, useStringFlagValue } from '@/core/flags';
import { now } from '@/core/platform/clock';
import { readUkTime, ukTime } from '@/components/formatters/ukTime';

/** Parses a flag's date. Undefined if it isn't in the future. */
export function ahead(text: string) {
  const moment = readUkTime(text);
  return moment > now() ? ukTime(moment) : undefined;
}

/** The fees for a new customer. All pages of the sign-up use this hook, so that they show the same fees. */
export function useCardFees(monthsExemptFromCharges: number) {
  const offerEnd = ahead(useStringFlagValue(FeatureId.CASHBACK_SIGNUP_OFFER_EXPIRY_DATE, ''));
  const feeStart = ahead(useStringFlagValue(FeatureId.CASHBACK_MONTHLY_FEE_START_DATE, ''));
  const freeMonths = offerEnd ? monthsExemptFromCharges : 0;
  return {
    freeMonths,
    /** The end of the offer, if the customer gets free months. */
    offerEnds: freeMonths > 0 ? offerEnd?.format('HH:mm on D MMM YYYY') : undefined,
    /** The previous fee applies until this date. */
    previousFeeUntil: freeMonths > 0 ? undefined : feeStart?.format('D MMMM YYYY'),
  };
}
