import dayjs from 'dayjs';
import { FeatureId, useStringFlagValue } from '@/app/flags';
import { ukTime } from '../../ukTime';

/** The moment of a flag's text. One that names no offset is meant as a clock in the UK shows it. */
function momentOf(text: string) {
  const moment = /(?:Z|[+-]\d\d:?\d\d)$/.test(text) && text.includes('T') ? dayjs(text) : readInUk(text);
  return moment?.isValid() ? moment : undefined;
}

const readInUk = (text: string) =>
  /^\d{4}-\d\d-\d\d/.test(text) ? dayjs.tz(text, 'Europe/London') : undefined;

/** The moment, as long as it lies ahead. */
export function ahead(text: string) {
  const moment = momentOf(text);
  return moment?.isAfter(dayjs()) ? ukTime(moment.valueOf()) : undefined;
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
