import { useEffect, useEffectEvent, useState } from 'react';
import { useNavigation, useRouteParams } from '@/core/navigation';
import { Refusal } from '@/core/graphql/isRefused';
import { randomKey } from '@/core/randomKey';
import { useAction } from '@/components/actions';
import { askToStop, isLeft, useBankPage } from '@/components/payments';
import { cashbackCardCustomerEntity } from '../../shared/analytics';
import { WalletRoutes } from '../../wallet/routeNames';
import {
  useTrackCashbackTopupOpenBankingAborted,
  useTrackCashbackTopupOpenBankingInitiateFailed,
  useTrackCashbackTopupOpenBankingPaymentFailed,
} from '../analytics';
import { MoneyRoutes } from '../routeNames';
import { sayLastSucceeded, topUpRecord } from '../top-up/topUpRecord';
import { readBalance } from '../walletBalance';
import { readPence, TopUpOpenBankingResult } from './bankResult';
import { bankTopUp, CheckoutError, InitiateError } from './bankTopUp';

export type PayerAccount = { accountReference: string; paymentMethodToken?: string };

/** The customer has closed the checkout without paying. */
class CheckoutLeft extends Refusal {}

/** Until the checkout is open, there is no payment to stop. */
const askOnPage = async (page?: string) => void (page && (await askToStop()));

/**
 * A top-up by bank transfer, from the choice of an account to the link with the result. The link opens the same screen,
 * or a new one if the app was restarted meanwhile.
 */
export function useTopUpOpenBanking() {
  const told = useRouteParams(MoneyRoutes.TopUpOpenBanking);
  const { walletId, amount } = told;
  const { goBack, popTo, replace } = useNavigation();
  const trackInitiateFailed = useTrackCashbackTopupOpenBankingInitiateFailed();
  const trackFailed = useTrackCashbackTopupOpenBankingPaymentFailed();
  const trackAborted = useTrackCashbackTopupOpenBankingAborted();
  const about = { contexts: [cashbackCardCustomerEntity({ wallet_id: walletId })] };

  // The app's own screens pass the amount as a number, links as a string. A link may report a payment's result, but
  // never start a payment.
  const [order] = useState(() => (typeof amount === 'number' ? { walletId, amount } : undefined));

  const bank = useBankPage(bankTopUp, walletId, askOnPage);
  const { state } = useAction(bankTopUp, walletId, {
    onDone(isShown, paid, isEarlier) {
      if (!isEarlier) replace(MoneyRoutes.TopUpOpenBankingSuccess, { walletId, amount: paid.amount });
      else if (isShown) void sayLastSucceeded(paid.amount);
    },
    onRefused(error, failed, isEarlier) {
      if (error instanceof InitiateError) trackInitiateFailed({}, about);
      if (isEarlier || isLeft(error) || error instanceof CheckoutError) return;
      if (error instanceof CheckoutLeft) {
        trackAborted({}, about);
        goBack();
        return;
      }
      trackFailed({}, about);
      replace(MoneyRoutes.TopUpOpenBankingError, { walletId, amount: failed.amount });
    },
    onUnknown: (_, __, isEarlier) => isEarlier || goBack(),
  });

  const follow = useEffectEvent((link: typeof told) => {
    const pence = readPence(link.amount);
    const isPaid = link.result === TopUpOpenBankingResult.Success;
    const isOver = isPaid || link.result === TopUpOpenBankingResult.Fail;
    if (order) {
      const isExpected = order.amount === pence && order.walletId === link.walletId;
      if (isOver && isExpected && bank.question) bank.answer(isPaid);
    } else if (isOver && pence !== undefined && topUpRecord.isLastUnconfirmed()) {
      // The link alone doesn't confirm the payment that began before the restart.
      const route = isPaid ? MoneyRoutes.TopUpOpenBankingSuccess : MoneyRoutes.TopUpOpenBankingError;
      replace(route, { walletId, amount: pence });
    } else {
      popTo(WalletRoutes.WalletDetails, { walletId });
    }
  });
  useEffect(() => follow(told), [told]);

  return {
    order,
    /** The address of the checkout page. */
    page: bank.question,
    hasFailed: state.status === 'refused',
    pay(account: PayerAccount) {
      if (order) bank.run({ ...order, ...account, id: randomKey(), balance: readBalance(walletId) });
    },
    /** Called when the customer closes the checkout without paying. */
    abort: () => bank.fail(new CheckoutLeft()),
  };
}
