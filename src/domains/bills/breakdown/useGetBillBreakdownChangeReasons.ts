import { FeatureId, useBooleanFlagValue } from '@/core/flags';
import { getTotalPence, type AccountBill } from '../list/billRules';
import { useGetBillBreakdownQuery } from '../list/bills.generated';

type Bills = { currentMonthBill: AccountBill; previousMonthBill?: AccountBill };

/** The reasons why this month's bill is higher than the previous one. Undefined if it isn't, or if there are none. */
export function useGetBillBreakdownChangeReasons({ currentMonthBill, previousMonthBill }: Bills) {
  const isOffered = useBooleanFlagValue(FeatureId.BILLING_SHOW_BILL_BREAKDOWN_BUTTON, false);
  const current = getTotalPence(currentMonthBill);
  const previous = getTotalPence(previousMonthBill);
  const wentUp = current !== undefined && previous !== undefined && current > previous;
  const { data } = useGetBillBreakdownQuery({
    variables: { id: currentMonthBill.invoiceId },
    skip: !isOffered || !wentUp,
  });
  const changeReasons = data?.customerBilling?.billBreakdown?.changeReasons ?? [];
  return {
    /** Whether there may be reasons. While they load, the screen keeps room for them. */
    isPossible: isOffered && wentUp,
    changeReasons: changeReasons.length > 0 ? changeReasons : undefined,
  };
}
