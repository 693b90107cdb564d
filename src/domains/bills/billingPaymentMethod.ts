/** Payment methods in an account's billing preference. Bills have another enumeration, `PaymentMethod`. */
export const BILLING_PAYMENT_METHOD = { CASH: 'CASH', DIRECT_DEBIT: 'DIRECT_DEBIT' } as const;
