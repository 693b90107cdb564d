import { FeatureId, useStringFlagValue } from '@/app/flags';
import { readUkTime, ukTime } from '@/components/formatters/ukTime';

/** The moment of a flag's text, as long as it lies ahead. */
export function ahead(text: string) {
  const moment = readUkTime(text);
  return moment > Date.now() ? ukTime(moment) : undefined;
}

/** What a new customer pays. Every page of the sign-up has it from here, so that all say the same. */
export function useCardFees(monthsExemptFromCharges: number) {
  const offerEnd = ahead(useStringFlagValue(FeatureId.CASHBACK_SIGNUP_OFFER_EXPIRY_DATE, ''));
  const feeStart = ahead(useStringFlagValue(FeatureId.CASHBACK_MONTHLY_FEE_START_DATE, ''));
  const freeMonths = offerEnd ? monthsExemptFromCharges : 0;
  return {
    freeMonths,
    /** When the offer of free months ends, for whoever gets them. */
    offerEnds: freeMonths > 0 ? offerEnd?.format('HH:mm on D MMM YYYY') : undefined,
    /** Until then the fee of before applies. */
    previousFeeUntil: freeMonths > 0 ? undefined : feeStart?.format('D MMMM YYYY'),
  };
}
