/** The bank's page redirects here at the end, with the outcome in the query. */
export const REDIRECT_URI = 'larkspire://top-up';

export const DEFAULT_REJECTION_COPY = 'Your payment was rejected';

const NOT_ACCEPTED =
  "Sorry, your payment wasn't accepted. Please try a different method or contact your bank.";

export const PAYMENT_REJECTION_REASON_COPY: Partial<Record<string, string>> = {
  INVALID_PAYMENT_METHOD: "Sorry, this payment method doesn't work. Please try a different card.",
  PAYMENT_METHOD_NOT_ALLOWED: "Sorry, we don't accept this payment method. Please try a different card.",
  ADDRESS_CHECK_FAILED: "Sorry, that address doesn't work. Please check again or contact your bank.",
  REQUEST_REJECTED: NOT_ACCEPTED,
  PAYMENT_REFUSED: NOT_ACCEPTED,
};

export type Outcome =
  | { type: 'paid' }
  | { type: 'failed'; error: string }
  | { type: 'rejected'; code: string; message: string };

/** Reads a payment's outcome from the address to which the bank's page redirects. Ignores other addresses. */
export function outcomeOf(address: string): Outcome | undefined {
  if (!address.startsWith(REDIRECT_URI)) return undefined;
  const query = new URLSearchParams(address.split('?')[1]);
  const error = query.get('error');
  if (error) return { type: 'failed', error };
  const code = query.get('rejected');
  if (!code) return { type: 'paid' };
  const isKnown = Object.hasOwn(PAYMENT_REJECTION_REASON_COPY, code);
  return {
    type: 'rejected',
    code,
    message: (isKnown && PAYMENT_REJECTION_REASON_COPY[code]) || DEFAULT_REJECTION_COPY,
  };
}
