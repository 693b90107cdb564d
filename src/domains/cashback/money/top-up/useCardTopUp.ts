/*
 * Takes a card payment from the events of the 3-D Secure page to one of three endings: success,
 * known failure or unknown outcome. The charge is marked as unconfirmed before it is sent; success
 * clears the mark, a known failure restores its earlier value, and an unknown outcome leaves it
 * set. Each ending must first win `attempt.end()`, so that late or repeated events don't end the
 * payment again, and then navigates within `attempt.release`.
 */
import { useRef, useState } from 'react';
import { captureException } from '@/core/crash';
import { isRefused } from '@/core/graphql/isRefused';
import { useNavigation } from '@/core/navigation';
import { formatPenceToPounds } from '@/components/formatters';
import { askToStop, sayUnconfirmed, usePaymentAttempt } from '@/components/payments';
import { cashbackCardCustomerEntity } from '../../shared/analytics';
import { WalletRoutes } from '../../wallet/routeNames';
import { useTrackCashbackTopupSuccessPageViewed } from '../analytics';
import { getFirstGqlErrorReason } from '../getFirstGqlErrorReason';
import { describeCard } from '../payment-card/paymentCard';
import { MoneyRoutes } from '../routeNames';
import { PaymentError } from '../three-d-secure/PaymentError';
import { useCardTransaction } from '../three-d-secure/useCardTransaction';
import { useCashbackTopUpLogging } from '../three-d-secure/useCashbackTopUpLogging';
import { performTopUp, type CardTopUpOrder } from './performTopUp';
import { isExpectedTopUpErrorReason } from './topUpErrors';
import { isLastTopUpUnconfirmed, setTopUpUnconfirmed } from './unconfirmedTopUp';

/** One top-up by card, from its request to its outcome. `backToCards` leads to the choice of a card. */
export function useCardTopUp(order: CardTopUpOrder, backToCards: () => void) {
  const { walletId, amount, balance, card } = order;
  const { navigate, goBack, popTo } = useNavigation();
  const log = useCashbackTopUpLogging();
  const trackSuccess = useTrackCashbackTopupSuccessPageViewed();

  // An earlier unconfirmed payment stays unconfirmed if this one fails.
  const [wasUnconfirmed] = useState(isLastTopUpUnconfirmed);

  // True once the request was sent. Until then, nothing can have been charged.
  const isSent = useRef(false);
  // Before the request is sent, the customer can leave without a question and an interruption
  // needs no warning.
  const attempt = usePaymentAttempt({
    ask: async () => void (isSent.current && (await askToStop())),
    stepBack: backToCards,
    sayInterrupted: async () => void (isSent.current && (await sayUnconfirmed())),
  });

  const succeed = () => {
    if (!attempt.end()) return;
    log('Top-up succeeded');
    setTopUpUnconfirmed(false);
    trackSuccess(
      { topup_method: 'DEBIT_CARD' },
      { contexts: [cashbackCardCustomerEntity({ wallet_id: walletId })] },
    );
    attempt.release(() => {
      // Puts the wallet beneath the success screen, so that going back doesn't lead into the payment.
      popTo(WalletRoutes.WalletDetails, { walletId });
      // Passes on just what the success screen needs, which keeps the card's id and token out of
      // the route.
      const { expiryDate, last4Digits, scheme } = card;
      navigate(MoneyRoutes.TopUpDebitCardSuccess, {
        walletId,
        amount,
        paymentMethod: { expiryDate, last4Digits, scheme },
        previousWalletBalance: balance,
      });
    });
  };

  const report = (error: unknown) =>
    captureException(error, {
      tags: { namespace: 'cashback' },
      contexts: {
        extra: { action: 'top-up', amount: formatPenceToPounds(amount), paymentMethod: describeCard(card) },
      },
    });

  /** Ends the attempt when the outcome is unknown: the money may have moved. */
  const loseSight = (error: unknown) => {
    // The mark that `start` has set is left alone here, so that the next top-up can ask first.
    if (!attempt.end()) return;
    report(error);
    attempt.release(() => {
      goBack();
      void sayUnconfirmed();
    });
  };

  const fail = (error: unknown) => {
    // Before the request, any error is a certain failure. Afterwards just a refusal or a
    // PaymentError is; a lost connection, for example, doesn't tell whether the card was charged.
    const isKnown = !isSent.current || isRefused(error) || error instanceof PaymentError;
    if (!isKnown) return loseSight(error);
    if (!attempt.end()) return undefined;
    const reason = getFirstGqlErrorReason(error);
    log(`Top-up error: "${error instanceof Error ? error.message : 'Unknown error'}"`, { reason });
    if (!isExpectedTopUpErrorReason(reason)) report(error);
    // Puts true back if an earlier top-up was in doubt, and otherwise clears the mark that `start`
    // has set.
    setTopUpUnconfirmed(wasUnconfirmed);
    return attempt.release(() => {
      // Returns to the cards before the error opens on top of them, so that going back from the
      // error leads to another choice of card.
      backToCards();
      navigate(MoneyRoutes.TopUpDebitCardError, { walletId, amount, reason });
    });
  };

  const transaction = useCardTransaction({
    async start(common) {
      // The page can still start just after the customer has gone back.
      if (attempt.isOver()) return undefined;
      log('Attempting to perform top-up');
      // Set before the request and not after it, because a response that gets lost must already
      // find the payment marked as sent and unconfirmed.
      isSent.current = true;
      setTopUpUnconfirmed(true);
      const started = await performTopUp(order, common);
      log(`Top-up performed with ${card.token ? 'new' : 'existing'} payment method`);
      if (started?.requiredAction?.externalTransactionToken) log('Top-up action required');
      return started;
    },
    onDone: succeed,
    context: { withCastleToken: true },
  });
  return {
    onStart: transaction.onStart,
    // Errors pass through to the caller, so the second log line appears just when the completion
    // was answered.
    async onTriggerCompletion(token: string) {
      log('Top-up triggering completion');
      const completion = await transaction.onTriggerCompletion(token);
      log('Top-up completed fingerprint');
      return completion;
    },
    onSuccess(token: string) {
      log('Attempting top-up continue 3DS');
      return transaction.onSuccess(token);
    },
    onError: fail,
    onTimeout() {
      log('Top-up 3DS challenge timeout');
      // A challenge that runs out doesn't tell whether the bank has approved the payment, so this
      // isn't treated as a failure.
      loseSight(new Error('Cashback top-up 3DS challenge timeout'));
    },
  };
}
