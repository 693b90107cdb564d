import { useState } from 'react';
import { useNavigation, useRouteParams } from '@/core/navigation';
import { useAction } from '@/components/actions';
import { isLeft, useCardChoice, usePayButton, type PaymentCard } from '@/components/payments';
import { cashbackCardCustomerEntity } from '../../shared/analytics';
import { WalletRoutes } from '../../wallet/routeNames';
import { useTrackCashbackTopupSubmitted, useTrackCashbackTopupSuccessPageViewed } from '../analytics';
import { getFirstGqlErrorReason } from '../getFirstGqlErrorReason';
import { usePaymentMethods } from '../payment-card/usePaymentMethods';
import { MoneyRoutes } from '../routeNames';
import { logTopUp, useTopUpStatusLogging } from '../three-d-secure/topUpLog';
import { cardTopUp, reportFailedTopUp, type CardTopUpOrder } from './cardTopUp';
import { useTopUpWallet } from './useTopUpWallet';

export function useTopUpDebitCard() {
  const { walletId, amount } = useRouteParams(MoneyRoutes.TopUpDebitCard);
  const { navigate, goBack, popTo } = useNavigation();
  const trackSubmitted = useTrackCashbackTopupSubmitted();
  const trackSuccess = useTrackCashbackTopupSuccessPageViewed();
  const about = { contexts: [cashbackCardCustomerEntity({ wallet_id: walletId })] };
  const wallet = useTopUpWallet(walletId);
  const { result, cards } = usePaymentMethods();
  const choice = useCardChoice(cards, useState<PaymentCard[]>([]), { isSavedAtFirst: true });
  /** The payment whose page is open, if there is one. */
  const [order, setOrder] = useState<CardTopUpOrder>();
  useTopUpStatusLogging(order ? 'THREE_D_SECURE' : 'PAYMENT_SELECTION');

  const backToCards = () => {
    setOrder(undefined);
    // A payment that was stopped may still have changed the balance.
    void wallet.refetch().catch(() => {});
  };
  const showError = (error: unknown) => {
    backToCards();
    navigate(MoneyRoutes.TopUpDebitCardError, { walletId, amount, reason: getFirstGqlErrorReason(error) });
  };

  const { isRunning } = useAction(cardTopUp, walletId, {
    onDone(_, paid, isEarlier) {
      if (isEarlier) return cardTopUp.sayMade(walletId, paid);
      trackSuccess({ topup_method: 'DEBIT_CARD' }, about);
      // Puts the wallet beneath the success screen, so that going back doesn't lead into the payment.
      popTo(WalletRoutes.WalletDetails, { walletId });
      const { expiryDate, last4Digits, scheme } = paid.card;
      navigate(MoneyRoutes.TopUpDebitCardSuccess, {
        walletId,
        amount: paid.amount,
        paymentMethod: { expiryDate, last4Digits, scheme },
        previousWalletBalance: paid.balance,
      });
    },
    onRefused: (error, _, isEarlier) => isEarlier || isLeft(error) || showError(error),
    onUnknown() {
      if (order) goBack();
    },
  });

  const balance = wallet.data?.wallet?.balance.available;
  const [onSubmit] = usePayButton(cardTopUp, walletId, () => {
    const { card, isSaved: savePaymentMethod } = choice;
    if (!card || balance === undefined) return;
    logTopUp('Top-up submitted');
    trackSubmitted({ topup_method: 'DEBIT_CARD' }, about);
    setOrder({ walletId, amount, balance, card, savePaymentMethod });
  });

  return {
    order,
    backToCards,
    missPage(error: Error) {
      if (order) reportFailedTopUp(error, order);
      showError(error);
    },
    results: [wallet, result],
    selection: {
      amount,
      choice,
      // The customer has gone back from the page of a payment that is still under way.
      isPaying: isRunning,
      onSubmit,
    },
  };
}
