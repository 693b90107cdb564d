import { buildSettings } from '@/core/buildSettings';

/** How the payment service knows a customer's account. */
export const accountReferenceOf = (accountNumber: string) =>
  `//${buildSettings.accountReferenceDomain}/customer/account-number/${accountNumber}`;
