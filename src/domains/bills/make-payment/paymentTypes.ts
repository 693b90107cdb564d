import type { PaymentCard } from '@/components/payments';

export const PAYMENT_TYPES = {
  /** A new card that isn't stored. */
  ONE_OFF: 'PAYMENT_TYPES/ONE_OFF',
  /** A new card that is stored with the payment. */
  STORE: 'PAYMENT_TYPES/STORE',
  /** A stored card. */
  SAVED: 'PAYMENT_TYPES/SAVED',
} as const;

/** The parameters that each step of a payment passes to the next one. */
export type PaymentOrder = {
  amountInPence: number;
  card: PaymentCard;
  paymentType: (typeof PAYMENT_TYPES)[keyof typeof PAYMENT_TYPES];
  /** Without it, a successful payment leads back to the screen that opened the form. */
  navigateToHomeOnSuccess?: boolean;
};
