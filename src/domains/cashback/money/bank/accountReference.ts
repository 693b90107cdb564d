import { buildSettings } from '@/core/buildSettings';

/** The payment service's identifier for a customer's account. */
export const accountReferenceOf = (accountNumber: string) =>
  `//${buildSettings.accountReferenceDomain}/customer/account-number/${accountNumber}`;
