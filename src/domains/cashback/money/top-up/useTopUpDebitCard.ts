import { useState } from 'react';
import { GlobalModalRoutes, useNavigation, useRouteParams } from '@/core/navigation';
import { useConnection } from '@/core/platform/network';
import { askToPayAgain } from '@/components/payments';
import { cashbackCardCustomerEntity } from '../../shared/analytics';
import { useTrackCashbackTopupSubmitted } from '../analytics';
import type { PaymentCard } from '../payment-card/paymentCard';
import { usePaymentMethods } from '../payment-card/usePaymentMethods';
import { MoneyRoutes } from '../routeNames';
import { useCashbackTopUpLogging, useTopUpStatusLogging } from '../three-d-secure/useCashbackTopUpLogging';
import type { CardTopUpOrder } from './performTopUp';
import { isLastTopUpUnconfirmed } from './unconfirmedTopUp';
import { useTopUpAllowance } from './useTopUpWallet';

export function useTopUpDebitCard() {
  const { walletId, amount } = useRouteParams(MoneyRoutes.TopUpDebitCard);
  const { navigate } = useNavigation();
  const { isConnected } = useConnection();
  const trackSubmitted = useTrackCashbackTopupSubmitted();
  const wallet = useTopUpAllowance(walletId);
  const { result, cards } = usePaymentMethods();
  const [newCards, setNewCards] = useState<PaymentCard[]>([]);
  const [card, select] = useState<PaymentCard>();
  const [savePaymentMethod, setSaved] = useState(true);
  /** The payment in progress, if there is one. */
  const [order, setOrder] = useState<CardTopUpOrder>();
  const log = useCashbackTopUpLogging();
  useTopUpStatusLogging(order ? 'THREE_D_SECURE' : 'PAYMENT_SELECTION');

  const balance = wallet.data?.wallet?.balance.available;
  const startPaying = () => {
    if (!card || balance === undefined) return;
    log('Top-up submitted');
    trackSubmitted(
      { topup_method: 'DEBIT_CARD' },
      { contexts: [cashbackCardCustomerEntity({ wallet_id: walletId })] },
    );
    setOrder({ walletId, amount, balance, card, savePaymentMethod });
  };

  return {
    order,
    backToCards() {
      setOrder(undefined);
      // A payment that was stopped may still have changed the balance.
      void wallet.refetch().catch(() => {});
    },
    results: [wallet, result],
    selection: {
      amount,
      paymentMethods: cards,
      newPaymentMethods: newCards,
      onAddNewPaymentMethod: (added: PaymentCard) => setNewCards((known) => [...known, added]),
      selected: card,
      onSelect: select,
      saveNew: savePaymentMethod,
      onToggleSaveNew: setSaved,
      onSubmit() {
        // Sent without a connection, a payment would count as unconfirmed.
        if (isConnected === false) navigate(GlobalModalRoutes.NoInternetConnectionScreen);
        else if (isLastTopUpUnconfirmed()) askToPayAgain().then(startPaying, () => {});
        else startPaying();
      },
    },
  };
}
