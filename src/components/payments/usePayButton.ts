import { useEffect } from 'react';
import type { Payment } from '@/core/actions';
import { GlobalModalRoutes, RootNavigation } from '@/core/navigation';
import { useConnection } from '@/core/platform/network';
import { usePromiseState } from '@/components/hooks';
import { askToPayAgain } from './paymentDialogs';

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
