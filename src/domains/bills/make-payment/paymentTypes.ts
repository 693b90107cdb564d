import type { PaymentMethodType } from '../debit-cards/newPaymentMethods';

export const PAYMENT_TYPES = {
  /** A new card that isn't kept. */
  ONE_OFF: 'PAYMENT_TYPES/ONE_OFF',
  /** A new card that is stored with the payment. */
  STORE: 'PAYMENT_TYPES/STORE',
  /** A stored card. */
  SAVED: 'PAYMENT_TYPES/SAVED',
} as const;

/** What one screen of a payment hands to the next. */
export type PaymentOrder = {
  amountInPence: number;
  card: PaymentMethodType;
  paymentType: (typeof PAYMENT_TYPES)[keyof typeof PAYMENT_TYPES];
  /** Otherwise a payment ends on the screen that it was opened from. */
  navigateToHomeOnSuccess?: boolean;
};
