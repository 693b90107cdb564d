import { FeatureId, useBooleanFlagValue } from '@/core/flags';
import { getTotalPence, type AccountBill } from '../list/billRules';
import { useGetBillBreakdownQuery } from '../list/bills.generated';

type Bills = { currentMonthBill?: AccountBill; previousMonthBill?: AccountBill };

/** The reasons why this month's bill is higher than the previous one. Undefined if it isn't, or if there are none. */
export function useGetBillBreakdownChangeReasons({ currentMonthBill, previousMonthBill }: Bills) {
  const isOffered = useBooleanFlagValue(FeatureId.BILLING_SHOW_BILL_BREAKDOWN_BUTTON, false);
  const current = getTotalPence(currentMonthBill);
  const previous = getTotalPence(previousMonthBill);
  const wentUp = current !== undefined && previous !== undefined && current > previous;
  const breakdown = useGetBillBreakdownQuery({
    variables: { id: currentMonthBill?.invoiceId ?? '' },
    skip: !isOffered || !wentUp,
  });
  const changeReasons = breakdown.data?.customerBilling?.billBreakdown?.changeReasons;
  return { breakdown, changeReasons: changeReasons?.length ? changeReasons : undefined };
}
