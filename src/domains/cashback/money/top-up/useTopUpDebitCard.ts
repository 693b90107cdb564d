/*
 * Runs the card step of a top-up, from the choice of a card to the end of the payment. A press on
 * the pay button stores an order, and the order stands for the open payment page. The end arrives
 * either through the action's `onEnd` or through `missPage`, and both use the same outcome
 * handler. That handler calls `backToCards` where the customer should see the cards again or an
 * error, which removes the order and reloads the wallet.
 */
import { useState } from 'react';
import { useRouteParams } from '@/core/navigation';
import { useAction } from '@/components/actions';
import { useCardChoice, usePayButton, type PaymentCard } from '@/components/payments';
import { useOTPResponse } from '@/components/response-handler';
import { cashbackCardCustomerEntity } from '../../shared/analytics';
import { useTrackCashbackTopupSubmitted } from '../analytics';
import { usePaymentMethods } from '../payment-card/usePaymentMethods';
import { MoneyRoutes } from '../routeNames';
import { logTopUp, useTopUpStatusLogging } from '../three-d-secure/topUpLog';
import { topUps } from '../walletPayments';
import { cardTopUp, reportFailedTopUp, type CardTopUpOrder } from './cardTopUp';
import { useCardTopUpOutcome } from './useCardTopUpOutcome';
import { useTopUpWallet } from './useTopUpWallet';

export function useTopUpDebitCard() {
  const { walletId, amount } = useRouteParams(MoneyRoutes.TopUpDebitCard);
  const trackSubmitted = useTrackCashbackTopupSubmitted();
  const wallet = useTopUpWallet(walletId);
  const { result, cards } = usePaymentMethods();
  useOTPResponse({ data: result });
  const choice = useCardChoice(cards, useState<PaymentCard[]>([]), { isSavedAtFirst: true });
  /** The payment whose page is open, if there is one. */
  const [order, setOrder] = useState<CardTopUpOrder>();
  // The logged status follows the order, so it changes back to the selection as soon as
  // `backToCards` clears it.
  useTopUpStatusLogging(order ? 'THREE_D_SECURE' : 'PAYMENT_SELECTION');

  const backToCards = () => {
    setOrder(undefined);
    // A payment that was stopped may still have changed the balance.
    void wallet.refetch().catch(() => {});
  };
  const onEnd = useCardTopUpOutcome(backToCards);
  // Follows the action for this wallet and hears of its end. The hook doesn't run the action
  // itself; a press merely sets the order.
  const { isRunning } = useAction(cardTopUp, walletId, { onEnd });

  const balance = wallet.data?.wallet?.balance.available;
  // Needs a card and a loaded balance. The balance is compared with undefined, because 0 is a
  // valid balance and must not block the payment. The order keeps the balance from the time of the
  // press, so a later refetch doesn't alter the previous balance that the success screen is given.
  const [onSubmit] = usePayButton(topUps, walletId, () => {
    const { card, isSaved: savePaymentMethod } = choice;
    if (!card || balance === undefined) return;
    logTopUp('Top-up submitted');
    const about = { contexts: [cashbackCardCustomerEntity({ wallet_id: walletId })] };
    trackSubmitted({ topup_method: 'DEBIT_CARD' }, about);
    setOrder({ walletId, amount, balance, card, savePaymentMethod });
  });

  return {
    order,
    backToCards,
    // Ends the order as refused when its page fails, which closes the page and opens the error
    // screen. Once the order is gone, a late call does nothing.
    missPage(error: Error) {
      if (!order) return;
      reportFailedTopUp(error, order);
      onEnd({ status: 'refused', input: order, error });
    },
    // Without the stored cards, a new one can still be added.
    results: result.data || result.error ? wallet : [wallet, result],
    selection: {
      amount,
      choice,
      // The customer has gone back from the page of a payment that is still under way.
      isPaying: isRunning,
      onSubmit,
    },
  };
}
