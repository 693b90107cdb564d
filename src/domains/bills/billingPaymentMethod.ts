/** How an account pays, as its billing preference says it. The bills have an enumeration of their own. */
export const BILLING_PAYMENT_METHOD = { CASH: 'CASH', DIRECT_DEBIT: 'DIRECT_DEBIT' } as const;
