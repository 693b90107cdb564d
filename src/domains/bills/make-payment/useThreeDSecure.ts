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

/** One payment, from the request that starts it to what its bank's page says of its end. */
export function useThreeDSecure() {
  const order = useRouteParams(BillsRoutes.PaymentThreeDSecure);
  const { openTab, openTabAtStart, pop, popToTop } = useNavigation();
  const trackFailed = useTrackBillPaymentFailed();
  const trackSucceeded = useTrackBillPaymentSucceeded();
  const [address, setAddress] = useState<string>();
  // A failure says nothing of the payment before.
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
    if (!attempt.end()) return;
    if (outcome.type !== 'unknown') setPaymentUnconfirmed(outcome.type !== 'paid' && wasUnconfirmed);
    if (outcome.type === 'paid') succeed();
    if (outcome.type === 'failed') fail(outcome.error);
    if (outcome.type === 'rejected') reject(outcome.code, outcome.message);
    if (outcome.type === 'unknown') backToForm(sayUnconfirmed);
  };

  const start = useEffectEvent(() => startPayment(order));
  const open = useEffectEvent((page?: string | null) => (page ? setAddress(page) : end({ type: 'failed' })));
  // Without an answer, nobody knows what the server has done.
  const giveUp = useEffectEvent((error: unknown) => end({ type: isRefused(error) ? 'failed' : 'unknown' }));
  useEffect(() => {
    const session = getSession();
    const isLoggedOut = () => session !== getSession();
    start().then(open, (error: unknown) => isLoggedOut() || giveUp(error));
    return () => {
      // The balance knows before the customer does.
      if (isLastPaymentUnconfirmed()) refreshBilling();
    };
  }, []);

  return {
    address,
    /** Says whether an address that the page leads to is the end of the payment. */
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
