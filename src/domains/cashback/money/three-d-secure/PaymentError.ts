/** A payment that has certainly failed, so that no money moves. */
export class PaymentError extends Error {
  override name = 'PaymentError';
}
