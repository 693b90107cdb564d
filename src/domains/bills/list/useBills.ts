import { usePushNotificationCallback } from '@/core/push';
import { useWhoAmIQuery } from '@/core/session/account/whoAmI.generated';
import { isFirstLoad, needing, useRefreshOnFocus, useShortWait } from '@/components/hooks';
import { useGetDueBalanceQuery } from '../billing.generated';
import { monthCount } from '@/components/formatters';
import { useGetBillBreakdownChangeReasons } from '../breakdown/useGetBillBreakdownChangeReasons';
import { getBillForCurrentMonth, getBillForSpecifiedMonth, poundsToPence } from './billRules';
import { useGetBillListQuery } from './bills.generated';
import { useGetBilledPaymentMethod } from './useGetBilledPaymentMethod';
import { useGetLiveServices } from './useGetLiveServices';

/** Links in push messages about a new bill. */
const NEWS = ['//bills'];

export function useBills() {
  const billList = useGetBillListQuery();
  const account = useWhoAmIQuery();
  const customer = account.data?.whoAmI.principal.customer;
  const accountId = customer?.accountID ?? '';
  const balance = useGetDueBalanceQuery({ variables: { id: accountId }, skip: !accountId });
  const methods = useGetBilledPaymentMethod();
  const services = useGetLiveServices(accountId);

  // A new bill can come out while the screen is out of view.
  const refresh = useRefreshOnFocus(billList, methods.paymentMethods, balance);
  usePushNotificationCallback(NEWS, () => void refresh());

  const bills = billList.data?.customerBilling?.accountBills?.billsList;
  const dueBalancePence =
    poundsToPence(balance.data?.finance?.account?.dueBalance?.value) ??
    // New customers have no balance yet.
    (balance.data && bills?.length === 0 ? 0 : undefined);
  const months = {
    currentMonthBill: getBillForCurrentMonth(bills ?? []),
    previousMonthBill: getBillForSpecifiedMonth(bills ?? [], monthCount() - 1),
  };
  const { breakdown } = useGetBillBreakdownChangeReasons(months);
  const needed = [needing(billList, bills), needing(account, customer), needing(balance, dueBalancePence)];
  // The bills wait for the answers in their header, which would move them. If these fail, the header says so.
  const inHeader = [methods.paymentMethods, services.services, breakdown].find(isFirstLoad);
  const header = useShortWait(needed.some(isFirstLoad) ? undefined : inHeader !== undefined);
  return {
    results: (!header.isReady && inHeader) || needed,
    isHeaderLate: header.isLate,
    bills,
    ...months,
    methods,
    services,
    accountNumber: customer?.accountNumber ?? '',
    dueBalancePence,
  };
}
