import { usePushNotificationCallback } from '@/core/push';
import { useWhoAmIQuery } from '@/core/session/account/whoAmI.generated';
import { isFirstLoad, useRefreshOnFocus } from '@/components/hooks';
import { useGetDueBalanceQuery } from '../billing.generated';
import { poundsToPence } from './billRules';
import { useGetBilledPaymentMethodQuery, useGetBillListQuery } from './bills.generated';
import { useGetLiveServices } from './useGetLiveServices';

/** Links in push messages about a new bill. */
const NEWS = ['//bills'];

export function useBills() {
  const billList = useGetBillListQuery();
  const account = useWhoAmIQuery();
  const customer = account.data?.whoAmI.principal.customer;
  const accountId = customer?.accountID ?? '';
  const balance = useGetDueBalanceQuery({ variables: { id: accountId }, skip: !accountId });
  const paymentMethods = useGetBilledPaymentMethodQuery();
  const { services } = useGetLiveServices(accountId);

  // A new bill can come out while the screen is out of view.
  const refresh = useRefreshOnFocus(billList, paymentMethods, balance);
  usePushNotificationCallback(NEWS, () => void refresh());

  const bills = billList.data?.customerBilling?.accountBills?.billsList ?? [];
  const isNewCustomer = balance.data !== undefined && bills.length === 0;
  const dueBalancePence = poundsToPence(balance.data?.finance?.account?.dueBalance?.value);
  return {
    // The bills wait for the answers in their header, which would move them. If these fail, the header says so.
    results: [paymentMethods, services].find(isFirstLoad) ?? [billList, account, balance],
    bills,
    accountId,
    accountNumber: customer?.accountNumber ?? '',
    /** Undefined if it is unknown, which isn't the same as 0. */
    dueBalancePence: dueBalancePence ?? (isNewCustomer ? 0 : undefined),
    askAgain: () => void (customer ? balance : account).refetch().catch(() => {}),
  };
}
