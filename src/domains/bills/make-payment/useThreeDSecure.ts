import { useEffect, useEffectEvent } from 'react';
import { captureException } from '@/core/crash';
import { useNavigation, useRouteParams } from '@/core/navigation';
import { useAccount } from '@/core/session/state/account';
import { useAction } from '@/components/actions';
import { useBankPage } from '@/components/payments';
import { BillsRoutes } from '../routeNames';
import { billPayment, REDIRECT_URI } from './billPayment';
import { refreshBilling } from './refreshBilling';
import { useBillPaymentOutcome } from './useBillPaymentOutcome';

/** Sends a payment, shows the bank's page, and passes on the address to which it redirects. */
export function useThreeDSecure() {
  const { isPressed, ...order } = useRouteParams(BillsRoutes.PaymentThreeDSecure);
  const { goBack, setParams } = useNavigation();
  const { accountId } = useAccount();
  const bank = useBankPage(billPayment, accountId);
  useAction(billPayment, accountId, { onEnd: useBillPaymentOutcome() });

  const pay = useEffectEvent(() => {
    // The browser's Forward can open this screen again. Only a press pays.
    if (!isPressed) return goBack();
    setParams({ isPressed: false });
    bank.run(order);
  });
  useEffect(() => {
    pay();
    // Even a payment that was stopped at the bank may have changed the balance.
    return refreshBilling;
  }, []);

  return {
    address: bank.question,
    /** Ends the payment if the page leads to an address with its outcome. Returns whether it does. */
    endAt(url: string) {
      const isEnd = url.startsWith(REDIRECT_URI);
      if (isEnd) bank.end(url);
      return isEnd;
    },
    reportLoadError(errorCode: number, description: string, domain?: string) {
      // The phone can't load the address that ends the payment.
      if (!bank.question) return;
      captureException(new Error('ThreeDSScreenPayment WebViewError'), {
        tags: { action: 'ThreeDSScreenPayment-WebViewError', namespace: 'billing' },
        extra: { errorCode, description, domain },
      });
    },
  };
}
