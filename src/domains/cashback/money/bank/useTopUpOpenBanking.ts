import { useEffect, useEffectEvent, useState } from 'react';
import { useNavigation, useRouteParams } from '@/core/navigation';
import { Refusal, Unclear } from '@/core/graphql/isRefused';
import { useAction } from '@/components/actions';
import { useIsOpen } from '@/components/hooks';
import { useBankPage } from '@/components/payments';
import { cashbackCardCustomerEntity } from '../../shared/analytics';
import { WalletRoutes } from '../../wallet/routeNames';
import {
  useTrackCashbackTopupOpenBankingAborted,
  useTrackCashbackTopupOpenBankingInitiateFailed,
  useTrackCashbackTopupOpenBankingPaymentFailed,
} from '../analytics';
import { MoneyRoutes } from '../routeNames';
import { walletLedger } from '../walletBalance';
import {
  bankTopUp,
  initiatePayment,
  openCheckout,
  TopUpOpenBankingResult,
  type PayerAccount,
} from './bankTopUp';

/** The customer has closed the checkout without paying. */
class CheckoutLeft extends Refusal {}

/**
 * A top-up by bank transfer, from the choice of an account to the link with the result. The link opens the same screen,
 * or a new one if the app was restarted meanwhile.
 */
export function useTopUpOpenBanking() {
  const told = useRouteParams(MoneyRoutes.TopUpOpenBanking);
  const { walletId, amount } = told;
  const { goBack, popTo, replace } = useNavigation();
  const trackFailed = useTrackCashbackTopupOpenBankingPaymentFailed();
  const trackInitiateFailed = useTrackCashbackTopupOpenBankingInitiateFailed();
  const trackAborted = useTrackCashbackTopupOpenBankingAborted();
  const about = { contexts: [cashbackCardCustomerEntity({ wallet_id: walletId })] };

  // The app's own screens pass the amount as a number, links as a string. A link may report a payment's result, but
  // never start a payment.
  const [order] = useState(() => (typeof amount === 'number' ? { walletId, amount } : undefined));

  const bank = useBankPage(bankTopUp, walletId);
  const isOpen = useIsOpen();
  const [hasFailed, setFailed] = useState(false);
  useAction(bankTopUp, walletId, {
    onDone(_, paid, isEarlier) {
      if (isEarlier) return bankTopUp.sayMade(walletId, paid);
      replace(MoneyRoutes.TopUpOpenBankingSuccess, { walletId, amount: paid.amount });
    },
    onRefused(error, _, isEarlier) {
      if (isEarlier || !(error instanceof CheckoutLeft)) return;
      trackAborted({}, about);
      goBack();
    },
    onUnknown(error, failed, isEarlier) {
      if (isEarlier) return;
      if (!(error instanceof Unclear)) return goBack();
      trackFailed({}, about);
      replace(MoneyRoutes.TopUpOpenBankingError, { walletId, amount: failed.amount });
    },
  });

  const follow = useEffectEvent((link: typeof told) => {
    const isPaid = link.result === TopUpOpenBankingResult.Success;
    const earlier = bankTopUp.findUnconfirmed(walletId);
    const isOver = isPaid || link.result === TopUpOpenBankingResult.Fail;
    if (order) {
      const isExpected = order.amount === Number(link.amount) && order.walletId === link.walletId;
      if (isOver && isExpected && bank.question) bank.answer(isPaid);
    } else if (isOver && earlier) {
      // The link alone doesn't confirm the payment that began before the restart.
      const route = isPaid ? MoneyRoutes.TopUpOpenBankingSuccess : MoneyRoutes.TopUpOpenBankingError;
      walletLedger.follow(earlier.id);
      replace(route, { walletId, amount: earlier.change });
    } else {
      popTo(WalletRoutes.WalletDetails, { walletId });
    }
  });
  useEffect(() => follow(told), [told]);

  return {
    order,
    /** The address of the checkout page. */
    page: bank.question,
    hasFailed,
    /** Opens the checkout page. Without the page nobody can have paid, so this can be tried again. */
    async pay(account: PayerAccount) {
      if (!order) return;
      setFailed(false);
      try {
        const paymentToken = await initiatePayment(order).catch((error: unknown) => {
          trackInitiateFailed({}, about);
          throw error;
        });
        if (!isOpen.current) return;
        const address = await openCheckout(order, account, paymentToken);
        if (isOpen.current) bank.run({ ...order, address });
      } catch {
        // The client has reported it.
        setFailed(true);
      }
    },
    /** Called when the customer closes the checkout without paying. */
    abort: () => bank.fail(new CheckoutLeft()),
  };
}
