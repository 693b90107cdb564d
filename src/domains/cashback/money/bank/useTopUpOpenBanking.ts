import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useNavigation, useRouteParams } from '@/core/navigation';
import { askToStop, sayUnconfirmed, usePaymentAttempt } from '@/components/payments';
import { cashbackCardCustomerEntity } from '../../shared/analytics';
import { WalletRoutes } from '../../wallet/routeNames';
import {
  useTrackCashbackTopupOpenBankingAborted,
  useTrackCashbackTopupOpenBankingPaymentFailed,
} from '../analytics';
import { MoneyRoutes } from '../routeNames';
import { isLastTopUpUnconfirmed, setTopUpUnconfirmed } from '../top-up/unconfirmedTopUp';
import { readPence, TopUpOpenBankingResult } from './bankResult';

/**
 * A top-up by bank transfer, from the choice of an account to the link with the result. The link opens the same screen,
 * or a new one if the app was restarted meanwhile.
 */
export function useTopUpOpenBanking() {
  const told = useRouteParams(MoneyRoutes.TopUpOpenBanking);
  const { walletId, amount } = told;
  const { goBack, popTo, replace } = useNavigation();
  const trackFailed = useTrackCashbackTopupOpenBankingPaymentFailed();
  const trackAborted = useTrackCashbackTopupOpenBankingAborted();
  const about = { contexts: [cashbackCardCustomerEntity({ wallet_id: walletId })] };

  // The app's own screens pass the amount as a number, links as a string. A link may report a payment's result, but
  // never start a payment.
  const [order] = useState(() => (typeof amount === 'number' ? { walletId, amount } : undefined));

  // An earlier unconfirmed payment stays unconfirmed if this one fails. Without an order, the link's result belongs to
  // the earlier payment itself.
  const [wasUnconfirmed] = useState(() => order !== undefined && isLastTopUpUnconfirmed());

  // True once the checkout is open. Until then there is no payment to stop.
  const isPaying = useRef(false);
  const attempt = usePaymentAttempt({
    ask: async () => void (isPaying.current && (await askToStop())),
    sayInterrupted: async () => void (isPaying.current && (await sayUnconfirmed())),
  });

  const follow = useEffectEvent((link: typeof told) => {
    const pence = readPence(link.amount);
    const isExpected = order
      ? order.amount === pence && order.walletId === link.walletId && isPaying.current
      : pence !== undefined && isLastTopUpUnconfirmed();
    const isPaid = link.result === TopUpOpenBankingResult.Success;
    const isOver = isPaid || link.result === TopUpOpenBankingResult.Fail;
    if (isOver && isExpected) {
      if (!attempt.end()) return;
      setTopUpUnconfirmed(!isPaid && wasUnconfirmed);
      if (!isPaid) trackFailed({}, about);
      const route = isPaid ? MoneyRoutes.TopUpOpenBankingSuccess : MoneyRoutes.TopUpOpenBankingError;
      attempt.release(() => replace(route, { walletId, amount: pence }));
    } else if (!order && attempt.end()) {
      attempt.release(() => popTo(WalletRoutes.WalletDetails, { walletId }));
    }
  });
  useEffect(() => follow(told), [told]);

  return {
    order,
    beginPaying() {
      // The checkout's address can arrive just after the customer has gone back.
      if (attempt.isOver()) return;
      isPaying.current = true;
      setTopUpUnconfirmed(true);
    },
    /** Called when the customer cancels the checkout without paying. */
    abort() {
      if (!attempt.end()) return;
      setTopUpUnconfirmed(wasUnconfirmed);
      trackAborted({}, about);
      attempt.release(goBack);
    },
  };
}
