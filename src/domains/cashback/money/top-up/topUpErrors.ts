/** The API's reasons for refusing a top-up. */
export const TopupFailureReason = {
  AddressCheckFailed: 'ADDRESS_CHECK_FAILED',
  InvalidPaymentMethod: 'INVALID_PAYMENT_METHOD',
  PaymentMethodNotAllowed: 'PAYMENT_METHOD_NOT_ALLOWED',
  PaymentRefused: 'PAYMENT_REFUSED',
  ThreedsRefused: 'THREEDS_REFUSED',
} as const;

/**
 * A title and the texts beneath it, one string for each paragraph.
 */
type Details = { title: string; paragraphs: string[] };

/**
 * The shared title for failures with a known reason. Others are titled "Top up failed".
 */
const UNABLE = 'Unable to top up';

/**
 * Keyed by the API's reason. An entry does two things: it supplies the text for the customer, and
 * it marks the reason as expected, which keeps such errors out of the crash reports. Adding a
 * reason here therefore also ends its reports.
 */
const details: Partial<Record<string, Details>> = {
  [TopupFailureReason.AddressCheckFailed]: {
    title: UNABLE,
    paragraphs: [
      'The registered address of your payment card must match the address registered to your QV account.',
      'Please try a different debit card with a matching address.',
    ],
  },
  [TopupFailureReason.InvalidPaymentMethod]: {
    title: UNABLE,
    paragraphs: [
      'The payment details you entered were invalid.',
      'Please add the payment method again, checking all card details are correct.',
      'If the problem persists, try using a different debit card or contact your bank.',
    ],
  },
  [TopupFailureReason.PaymentMethodNotAllowed]: {
    title: UNABLE,
    paragraphs: [
      'It looks like you might have tried to top up using an unsupported payment method.',
      'Please try again using a debit card.',
      'Unfortunately we do not accept payments from credit cards or prepaid cards.',
    ],
  },
  [TopupFailureReason.PaymentRefused]: {
    title: UNABLE,
    paragraphs: [
      'Your payment has been refused by your bank.',
      'Please check that you have sufficient funds or trying using a debit card from a different account.',
      'If the problem persists, please contact your bank.',
    ],
  },
  [TopupFailureReason.ThreedsRefused]: {
    title: UNABLE,
    paragraphs: [
      'The 3D Secure (3DS) check on your payment card failed.',
      'Please make sure you authenticate the payment in your mobile banking app or online banking when prompted to do so.',
      'If the problem persists, please contact your bank.',
    ],
  },
};

/**
 * Used for a reason without an entry and for errors that have no reason. Since the cause is
 * unknown, it gives no advice about the card.
 */
const other: Details = {
  title: 'Top up failed',
  paragraphs: ["Sorry, your top up didn't go through. Please try again later."],
};

/** Whether the bank or the customer caused the error. Such errors aren't reported. */
export const isExpectedTopUpErrorReason = (reason = '') => Object.hasOwn(details, reason);

/**
 * 'PAYMENT_REFUSED' gives the text about the bank's refusal, while null or an unlisted reason
 * gives `other`. Checking for an own key first means that a reason such as 'toString' can't pick
 * up an inherited property.
 */
export const getErrorDetails = (reason?: string | null) =>
  (isExpectedTopUpErrorReason(reason ?? '') && details[reason!]) || other;
