/** The payment has failed, and that is known: no money moves. */
export class PaymentError extends Error {
  override name = 'PaymentError';
}
