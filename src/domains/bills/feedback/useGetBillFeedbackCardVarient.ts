/*
 * Decides whether the customer sees a survey card, and which one. The flag, an earlier answer and
 * the number of bills can rule it out; then this month's bill may settle on New, and only after
 * that the cohort decides on Old.
 */
import { useAtomValue } from 'jotai';
import { FeatureId, useBooleanFlagValue } from '@/core/flags';
import { CbcWalletStatus } from '@/core/graphql/schema.generated';
import { getBillForCurrentMonth, type AccountBill } from '../list/billRules';
import { useBillingGetCashbackWalletStatusQuery } from '../list/bills.generated';
import type { useGetLiveServices } from '../list/useGetLiveServices';
import { BillFeedbackCardVariant, completedNewBillFeedbackForm } from './survey';
import { shouldShowOldBillFeedbackForm } from './surveyCohort';

type Known = Pick<ReturnType<typeof useGetLiveServices>, 'liveServices' | 'energyServices'> & {
  bills: readonly AccountBill[];
  accountNumber: string;
};

/** The survey that a customer is invited to, if any. */
export function useGetBillFeedbackCardVarient({ bills, liveServices, energyServices, accountNumber }: Known) {
  const isOffered = useBooleanFlagValue(FeatureId.BILLING_NEW_BILL_FEEDBACK_FORM, false);
  const hasAnswered = useAtomValue(completedNewBillFeedbackForm);
  const wallets = useBillingGetCashbackWalletStatusQuery();
  // Until there is wallet data, the customer counts as one without cashback.
  const hasCashback =
    wallets.data?.cbcWallets?.some(({ status }) => status === CbcWalletStatus.Active) ?? false;

  // The hooks stand above this return because React needs the same hooks on every render. At least
  // two bills are required.
  if (!isOffered || hasAnswered || bills.length <= 1) return undefined;
  // Such a bill is enough for New, so the account number plays no part here.
  if (getBillForCurrentMonth(bills)?.bexBillAvailable) return BillFeedbackCardVariant.New;
  return shouldShowOldBillFeedbackForm({ liveServices, energyServices, hasCashback, accountNumber })
    ? BillFeedbackCardVariant.Old
    : undefined;
}
