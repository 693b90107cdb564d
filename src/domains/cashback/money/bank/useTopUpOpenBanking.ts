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
 * A top-up by bank, from the choice of an account to the link that says how it ended. That link comes to the same
 * screen, or to a new one if the app was closed meanwhile.
 */
export function useTopUpOpenBanking() {
  const told = useRouteParams(MoneyRoutes.TopUpOpenBanking);
  const { walletId, amount } = told;
  const { goBack, popTo, replace } = useNavigation();
  const trackFailed = useTrackCashbackTopupOpenBankingPaymentFailed();
  const trackAborted = useTrackCashbackTopupOpenBankingAborted();
  const about = { contexts: [cashbackCardCustomerEntity({ wallet_id: walletId })] };

  // Only the app itself names the amount as a number. A link may show how a payment ended, and never begins one.
  const [order] = useState(() => (typeof amount === 'number' ? { walletId, amount } : undefined));

  // A failure says nothing of the payment before. Without an order, that one is what the link speaks of.
  const [wasUnconfirmed] = useState(() => order !== undefined && isLastTopUpUnconfirmed());

  // Before the checkout is open there is nothing to stop.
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
      // The page's address can still come in the moment after the customer has gone back.
      if (attempt.isOver()) return;
      isPaying.current = true;
      setTopUpUnconfirmed(true);
    },
    /** The customer has left the checkout without paying. */
    abort() {
      if (!attempt.end()) return;
      setTopUpUnconfirmed(wasUnconfirmed);
      trackAborted({}, about);
      attempt.release(goBack);
    },
  };
}
