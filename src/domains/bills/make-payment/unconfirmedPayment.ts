/*
 * Gives bill payments their own pair of functions from the shared helper.
 */
import { unconfirmedPayments } from '@/components/payments';

export const { isLastUnconfirmed: isLastPaymentUnconfirmed, setUnconfirmed: setPaymentUnconfirmed } =
  unconfirmedPayments('unconfirmedBillPayer');
