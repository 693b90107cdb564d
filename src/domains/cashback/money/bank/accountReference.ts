import { settings } from '@/core/settings';

/** How the payment service knows a customer's account. */
export const accountReferenceOf = (accountNumber: string) =>
  `//${settings.accountReferenceDomain}/customer/account-number/${accountNumber}`;
