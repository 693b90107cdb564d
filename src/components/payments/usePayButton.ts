import { useEffect } from 'react';
import type { Payment } from '@/core/actions';
import { GlobalModalRoutes, RootNavigation } from '@/core/navigation';
import { useConnection } from '@/core/platform/network';
import { asks, InfoAlert } from '@/components/dialogs';
import { usePromiseState } from '@/components/hooks';

export const sayPaymentUnconfirmed = () =>
  InfoAlert(
    'Payment not confirmed',
    "We don't know yet whether your payment went through. Please check with your bank before you pay again.",
  );

const askToPayAgain = () =>
  asks(
    'Pay again?',
    "We don't know yet whether your last payment went through. If it did, you will pay twice.",
    'Pay again',
  );

/**
 * The button that starts a payment. It asks first as long as an earlier one is unconfirmed. Without a connection it
 * starts none, since that would be unconfirmed too.
 */
export function usePayButton(
  payment: Payment,
  account: string,
  pay: () => unknown,
  ask: () => Promise<boolean> = askToPayAgain,
) {
  const { isConnected } = useConnection();
  // The money may have arrived since the last visit.
  useEffect(() => void payment.settle(account), [payment, account]);
  return usePromiseState(async () => {
    if (isConnected === false) RootNavigation.openOnTop(GlobalModalRoutes.NoInternetConnectionScreen);
    else if (!payment.isUnconfirmed(account) || (await ask())) await pay();
  });
}
