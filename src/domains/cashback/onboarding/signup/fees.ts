/** All money in pence. */
export const SIGNUP_FEE_PENCE = 500;
export const MONTHLY_FEE_CURRENT = 300;
/** The monthly fee until the new one starts. */
export const MONTHLY_FEE_PREVIOUS = 200;
/** The yearly savings of an average top customer. */
export const ANNUAL_SAVINGS_PENCE = 42_100;
export const CASHBACK_SAVINGS_PERCENTAGE_MIN = 1;
export const CASHBACK_SAVINGS_PERCENTAGE_MAX = 10;
