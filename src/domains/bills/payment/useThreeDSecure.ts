/*
 * Runs a card payment while its screen is open and brings the customer to the right place
 * afterwards. Mounting starts the payment, and the answer is either the address of the bank's page
 * or an end. The screen passes the addresses it meets to `endAt`, which turns a final one into an
 * outcome for `end`. From there the result is tracked, the hold on the screen is released and the
 * customer is told. `isOver` is shared by all of these steps, so that a late answer, a second
 * report or the unmount can't end the payment again.
 */
import { CombinedGraphQLErrors } from '@apollo/client';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { captureException, captureMessage } from '@/app/crash';
import { TabRoutes, useNavigation, useRouteParams } from '@/app/navigation';
import { store } from '@/app/state/store';
import { getSession } from '@/auth/session/onLogout';
import { ConfirmAlert, InfoAlert } from '@/components/dialogs';
import { useTrackBillPaymentFailed, useTrackBillPaymentSucceeded } from '../analytics';
import { newPaymentMethodsAtom } from '../cards/newPaymentMethods';
import { BillsRoutes } from '../routeNames';
import { outcomeOf, type Outcome } from './outcome';
import { PAYMENT_TYPES } from './paymentTypes';
import { refetchPaymentMethods, refreshBilling } from './refreshBilling';
import { startPayment } from './startPayment';
import { isLastPaymentUnconfirmed, setPaymentUnconfirmed } from './unconfirmedPayment';
import { useHeldScreen } from './useHeldScreen';

const tags = { action: 'ThreeDSScreenPayment-WebViewLoad', namespace: 'billing' };

const askToStop = () =>
  ConfirmAlert(
    'Stop this payment?',
    'If you have already approved it, it may still go through.',
    'Stop',
    'Carry on',
  );

const sayUnknown = () =>
  InfoAlert(
    'Payment not confirmed',
    "We don't know yet whether your payment went through. Please check with your bank before you pay again.",
  );

/** One payment, from the request that starts it to what its bank's page says of its end. */
export function useThreeDSecure() {
  const order = useRouteParams(BillsRoutes.PaymentThreeDSecure);
  const { openTab, openTabAtStart, pop, popToTop } = useNavigation();
  const trackFailed = useTrackBillPaymentFailed();
  const trackSucceeded = useTrackBillPaymentSucceeded();
  const [address, setAddress] = useState<string>();
  const isOver = useRef(false);
  // Those who carry on make `askToStop` reject, so the payment is marked as over only for those
  // who stop. Its real outcome stays open, which is why the unconfirmed mark isn't cleared here.
  const release = useHeldScreen(async () => {
    await askToStop();
    isOver.current = true;
  });

  // The navigation waits inside `release`, because the hold would catch a `pop` that comes before
  // it has ended.
  const backToForm = (say: () => Promise<void>) =>
    release(() => {
      // Closes this screen and the one beneath it. The message comes after that and nobody waits
      // for it.
      pop(2);
      void say();
    });

  const succeed = () => {
    store.set(newPaymentMethodsAtom, []);
    trackSucceeded();
    refreshBilling();
    if (order.paymentType === PAYMENT_TYPES.STORE) refetchPaymentMethods();
    release(() => {
      // Home is opened last, so that is where the customer ends up, with the More tab back at its
      // start.
      popToTop();
      if (order.navigateToHomeOnSuccess) {
        openTabAtStart(TabRoutes.More);
        openTab(TabRoutes.Home);
      }
      void InfoAlert(
        'Thank you for your successful payment, this amount has been credited to your QV account.',
      );
    });
  };

  const fail = (error?: string) => {
    // What the API refuses is reported already.
    if (error) captureException(new Error(error), { tags });
    trackFailed({ reason: 'Error' });
    backToForm(() => InfoAlert("Oops, something's gone wrong. Please try again later."));
  };

  const reject = (code: string, message: string) => {
    captureMessage('ThreeDSScreen payment rejected', {
      tags,
      extra: { rejectedReason: code, rejectedMessage: message },
    });
    trackFailed({ reason: `${code}: ${message}` });
    backToForm(() => InfoAlert('Bill payment rejected', message));
  };

  /** A payment ends once, however often its end is reported. */
  const end = (outcome: Outcome) => {
    // The same address can arrive twice, from the request and from the start of loading.
    if (isOver.current) return;
    isOver.current = true;
    // An unknown outcome keeps the mark, so the cleanup below still refreshes the billing data.
    if (outcome.type !== 'unknown') setPaymentUnconfirmed(false);
    if (outcome.type === 'paid') succeed();
    if (outcome.type === 'failed') fail(outcome.error);
    if (outcome.type === 'rejected') reject(outcome.code, outcome.message);
    if (outcome.type === 'unknown') backToForm(sayUnknown);
  };

  const start = useEffectEvent(() => startPayment(order));
  const open = useEffectEvent((page?: string | null) => (page ? setAddress(page) : end({ type: 'failed' })));
  // Without an answer, nobody knows what the server has done.
  const giveUp = useEffectEvent((error: unknown) =>
    end({ type: CombinedGraphQLErrors.is(error) ? 'failed' : 'unknown' }),
  );
  useEffect(() => {
    // Compared again when an answer or the unmount comes, so that a customer who has logged out
    // meanwhile gets no message about this payment.
    const session = getSession();
    const isLoggedOut = () => session !== getSession();
    start().then(open, (error: unknown) => isLoggedOut() || giveUp(error));
    return () => {
      // The app lock takes the page away with everything else.
      if (!isOver.current && !isLoggedOut()) void sayUnknown();
      isOver.current = true;
      // The balance knows before the customer does.
      if (isLastPaymentUnconfirmed()) refreshBilling();
    };
  }, []);

  return {
    address,
    /** Says whether an address that the page leads to is the end of the payment. */
    endAt(url: string) {
      // The answer depends on the address alone: a final one is still kept from loading when the
      // payment is already over.
      const outcome = outcomeOf(url);
      if (outcome) end(outcome);
      return outcome !== undefined;
    },
    reportLoadError(errorCode: number, description: string, domain?: string) {
      // A load error is only reported and doesn't end the payment, as the customer can reload the
      // page.
      if (isOver.current) return;
      captureException(new Error('ThreeDSScreenPayment WebViewError'), {
        tags: { ...tags, action: 'ThreeDSScreenPayment-WebViewError' },
        extra: { errorCode, description, domain },
      });
    },
  };
}
