/*
 * Loads the overdue balance and decides how the customer can pay it. The amount arrives as text in
 * pounds and is turned into pence, which the screen shows and the payment form receives. The
 * billing page is a local state of this hook, and closing it refreshes the billing data.
 */
import { useEffect, useState } from 'react';
import { captureMessage } from '@/core/crash';
import { useAccount } from '@/core/session/state/account';
import { needing, useNavigate, useRefreshOnFocus } from '@/components/hooks';
import { BILLING_PAYMENT_METHOD } from '../billingPaymentMethod';
import { poundsToPence } from '../list/billRules';
import { refreshBilling } from '../make-payment/refreshBilling';
import { BillsRoutes } from '../routeNames';
import { useGetOverdueBalanceQuery } from './outstandingBalance.generated';

export function useOutstandingBalance() {
  const navigate = useNavigate();
  const { accountId } = useAccount();
  const result = useGetOverdueBalanceQuery({ variables: { id: accountId }, skip: !accountId });
  useRefreshOnFocus(result);
  const [isBillingPageOpen, setBillingPageOpen] = useState(false);
  const { data } = result;
  // Unlike other amounts of the API, this one has commas between the thousands.
  const overduePence = poundsToPence(data?.finance?.account?.overdueBalance?.value?.replaceAll(',', ''));
  // Other payment methods, and a missing one, count as unable to pay in the form.
  const canMakePayment = data?.account.billingPreference?.paymentMethod === BILLING_PAYMENT_METHOD.CASH;

  // Data is undefined while the query loads or is skipped, and that isn't reported. The effect
  // depends on this boolean, so further renders with the same missing amount don't report it
  // again.
  const isAmountMissing = data !== undefined && overduePence === undefined;
  useEffect(() => {
    if (isAmountMissing) {
      captureMessage('outstandingBalanceAmount not set in outstandingBalance pay now screen', {
        tags: { namespace: 'billing' },
      });
    }
  }, [isAmountMissing]);

  return {
    /** A response without an amount counts as an error. Customers in arrears mustn't read that they owe nothing. */
    result: needing(result, overduePence),
    overduePence,
    payNow() {
      if (canMakePayment) navigate(BillsRoutes.PaymentForm, { amountInPence: overduePence });
      else setBillingPageOpen(true);
    },
    isBillingPageOpen,
    // The app doesn't learn what was paid on the web page, so the cached balance is dropped
    // whether or not the customer paid.
    closeBillingPage() {
      setBillingPageOpen(false);
      refreshBilling();
    },
  };
}
