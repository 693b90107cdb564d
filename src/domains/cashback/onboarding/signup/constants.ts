/** All money in pence. */
export const SIGNUP_FEE_PENCE = 500;
export const MONTHLY_FEE_CURRENT = 300;
/** Until the new fee starts. */
export const MONTHLY_FEE_PREVIOUS = 200;
/** What the average top customer saves in a year. */
export const ANNUAL_SAVINGS_PENCE = 42_100;
export const CASHBACK_SAVINGS_PERCENTAGE_MIN = 1;
export const CASHBACK_SAVINGS_PERCENTAGE_MAX = 10;
