import { useEffect, useEffectEvent, useState } from 'react';
import { captureException, captureMessage } from '@/core/crash';
import { isRefused } from '@/core/graphql/isRefused';
import { TabRoutes, useNavigation, useRouteParams } from '@/core/navigation';
import { store } from '@/core/state/store';
import { getSession } from '@/core/session/onLogout';
import { InfoAlert } from '@/components/dialogs';
import { sayUnconfirmed, usePaymentAttempt } from '@/components/payments';
import { useTrackBillPaymentFailed, useTrackBillPaymentSucceeded } from '../analytics';
import { newPaymentMethodsAtom } from '../debit-cards/newPaymentMethods';
import { BillsRoutes } from '../routeNames';
import { outcomeOf, type Outcome } from './outcome';
import { PAYMENT_TYPES } from './paymentTypes';
import { refetchPaymentMethods, refreshBilling } from './refreshBilling';
import { startPayment } from './startPayment';
import { isLastPaymentUnconfirmed, setPaymentUnconfirmed } from './unconfirmedPayment';

const tags = { action: 'ThreeDSScreenPayment-WebViewLoad', namespace: 'billing' };

/** Sends a payment, shows the bank's page, and handles the outcome that this page reports. */
export function useThreeDSecure() {
  const order = useRouteParams(BillsRoutes.PaymentThreeDSecure);
  const { openTab, openTabAtStart, pop, popToTop } = useNavigation();
  const trackFailed = useTrackBillPaymentFailed();
  const trackSucceeded = useTrackBillPaymentSucceeded();
  const [address, setAddress] = useState<string>();
  // If this payment fails, an earlier one with an unknown outcome may still have gone through.
  const [wasUnconfirmed] = useState(isLastPaymentUnconfirmed);
  const attempt = usePaymentAttempt();
  const { release } = attempt;

  const backToForm = (say: () => Promise<void>) =>
    release(() => {
      pop(2);
      void say();
    });

  const succeed = () => {
    store.set(newPaymentMethodsAtom, []);
    trackSucceeded();
    refreshBilling();
    if (order.paymentType === PAYMENT_TYPES.STORE) refetchPaymentMethods();
    release(() => {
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
    // The client has already reported errors of the API.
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

  /** Handles the first outcome only, since the page can report it several times. */
  const end = (outcome: Outcome) => {
    if (!attempt.end()) return;
    if (outcome.type !== 'unknown') setPaymentUnconfirmed(outcome.type !== 'paid' && wasUnconfirmed);
    if (outcome.type === 'paid') succeed();
    if (outcome.type === 'failed') fail(outcome.error);
    if (outcome.type === 'rejected') reject(outcome.code, outcome.message);
    if (outcome.type === 'unknown') backToForm(sayUnconfirmed);
  };

  const start = useEffectEvent(() => startPayment(order));
  const open = useEffectEvent((page?: string | null) => (page ? setAddress(page) : end({ type: 'failed' })));
  // After a lost response, the payment may have gone through.
  const giveUp = useEffectEvent((error: unknown) => end({ type: isRefused(error) ? 'failed' : 'unknown' }));
  useEffect(() => {
    const session = getSession();
    const isLoggedOut = () => session !== getSession();
    start().then(open, (error: unknown) => isLoggedOut() || giveUp(error));
    return () => {
      // The payment may have gone through, and then the balance has changed.
      if (isLastPaymentUnconfirmed()) refreshBilling();
    };
  }, []);

  return {
    address,
    /** Ends the payment if the page leads to an address with its outcome. Returns whether it does. */
    endAt(url: string) {
      const outcome = outcomeOf(url);
      if (outcome) end(outcome);
      return outcome !== undefined;
    },
    reportLoadError(errorCode: number, description: string, domain?: string) {
      if (attempt.isOver()) return;
      captureException(new Error('ThreeDSScreenPayment WebViewError'), {
        tags: { ...tags, action: 'ThreeDSScreenPayment-WebViewError' },
        extra: { errorCode, description, domain },
      });
    },
  };
}
