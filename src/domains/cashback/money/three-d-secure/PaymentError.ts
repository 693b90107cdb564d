import { Refusal } from '@/core/graphql/isRefused';

/** A payment that has certainly failed, so that no money moves. */
export class PaymentError extends Refusal {
  override name = 'PaymentError';
}
