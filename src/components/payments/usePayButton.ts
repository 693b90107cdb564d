import { tellIfOffline } from '@/components/actions';
import { usePromiseState } from '@/components/hooks';
import type { Payments } from './payments';

/** The button that starts a payment, unless the phone is offline or the customer fears to pay twice. */
export const usePayButton = (payments: Payments, account: string, pay: () => unknown) =>
  usePromiseState(async () => {
    if (!(await tellIfOffline()) && (await payments.askForAnother(account))) await pay();
  });
