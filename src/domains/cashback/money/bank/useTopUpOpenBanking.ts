import { useEffect, useEffectEvent, useState } from 'react';
import { unsent } from '@/core/graphql/changes';
import { useNavigation, useRouteParams } from '@/core/navigation';
import { useAction } from '@/components/actions';
import { useIsOpen } from '@/components/hooks';
import { useBankPage } from '@/components/payments';
import { cashbackCardCustomerEntity } from '../../shared/analytics';
import { WalletRoutes } from '../../wallet/routeNames';
import { useTrackCashbackTopupOpenBankingInitiateFailed } from '../analytics';
import { MoneyRoutes } from '../routeNames';
import { topUps } from '../walletPayments';
import {
  bankTopUp,
  initiatePayment,
  openCheckout,
  TopUpOpenBankingResult,
  type PayerAccount,
} from './bankTopUp';
import { useBankTopUpOutcome } from './useBankTopUpOutcome';

/**
 * A top-up by bank transfer, from the choice of an account to the link with the result. The link opens the same screen,
 * or a new one if the app was restarted meanwhile.
 */
export function useTopUpOpenBanking() {
  const told = useRouteParams(MoneyRoutes.TopUpOpenBanking);
  const { walletId, amount } = told;
  const { popTo } = useNavigation();
  const trackInitiateFailed = useTrackCashbackTopupOpenBankingInitiateFailed();

  // The app's own screens pass the amount as a number, links as a string. A link may report a payment's result, but
  // never start a payment.
  const [order] = useState(() => (typeof amount === 'number' ? { walletId, amount } : undefined));

  const bank = useBankPage(bankTopUp, walletId);
  const isOpen = useIsOpen();
  const [hasFailed, setFailed] = useState(false);
  const tell = useBankTopUpOutcome();
  useAction(bankTopUp, walletId, { onEnd: ({ status, input }) => tell(status, input) });

  const follow = useEffectEvent((link: typeof told) => {
    const payment = topUps.find(link.walletId);
    // Any app can open such a link. It speaks only for a payment that this app has opened.
    const isExpected = payment?.isAtBank && payment.amount === Number(link.amount);
    const result = isExpected ? link.result : undefined;
    const isPaid = result === TopUpOpenBankingResult.Success;
    const isOver = isPaid || result === TopUpOpenBankingResult.Fail;
    if (isOver && bank.question) {
      if (isPaid) bank.end(true);
      else bank.fail(new Error('The bank reports that the payment failed'));
    } else if (isOver) {
      if (isPaid) topUps.settle(walletId);
      tell(isPaid ? 'done' : 'unconfirmed', { walletId, amount: payment!.amount });
    } else if (!order) popTo(WalletRoutes.WalletDetails, { walletId });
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
          trackInitiateFailed({}, { contexts: [cashbackCardCustomerEntity({ wallet_id: walletId })] });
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
    abort: () => bank.fail(unsent()),
  };
}
