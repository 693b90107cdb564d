import { FeatureId, useBooleanFlagValue } from '@/core/flags';
import { getTotalPence, type AccountBill } from '../list/billRules';
import { useGetBillBreakdownQuery } from '../list/bills.generated';

type Bills = { currentMonthBill: AccountBill; previousMonthBill?: AccountBill };

/** Why this month's bill is higher than the one before. Missing where it isn't, or where nobody knows. */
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
    /** The answer may be on its way, so that its place is kept. */
    isPossible: isOffered && wentUp,
    changeReasons: changeReasons.length > 0 ? changeReasons : undefined,
  };
}
