/*
 * Keeps track of whether the last top-up is still unconfirmed.
 */
import { unconfirmedPayments } from '@/components/payments';

export const { isLastUnconfirmed: isLastTopUpUnconfirmed, setUnconfirmed: setTopUpUnconfirmed } =
  unconfirmedPayments('unconfirmedTopUpPayer');
