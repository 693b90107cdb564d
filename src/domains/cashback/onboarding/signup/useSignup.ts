import { useEffect, useState } from 'react';
import { FeatureId, useBooleanFlagValue } from '@/core/flags';
import { useNavigation } from '@/core/navigation';
import { usePromiseState, useRefreshOnFocus } from '@/components/hooks';
import {
  useTrackCashbackNewServiceConfirmOrderClicked,
  useTrackCashbackNewServiceOrderFailedMessageViewed,
} from '../analytics';
import { refreshAccount, useIDVerificationRedirect } from '../identity/useIDVerificationRedirect';
import { prepareData } from './cardHolder';
import { placeOrder } from './placeOrder';
import { useCbcAccountInformationQuery, useCbcCanOrderWalletQuery } from './signup.generated';
import { useCardHolders } from './useCardHolders';

/** What the customer may do at all, … */
type Standing = 'COMING_SOON' | 'PROCESSING' | 'INELIGIBLE' | 'INCOMPLETE' | 'FAILED';
/** … and the steps of whoever may order. */
type Step = 'ONBOARDING' | 'MAIN_CARDHOLDER' | 'ADDITIONAL_CARDHOLDER' | 'CONFIRMATION' | 'SUCCESS';

function useStanding() {
  const isOpen = useBooleanFlagValue(FeatureId.CASHBACK_SIGNUP, true);
  // Debts are paid and cards ordered elsewhere too, so that nothing from before counts.
  const options = { fetchPolicy: 'network-only', skip: !isOpen } as const;
  const eligibility = useCbcCanOrderWalletQuery(options);
  const information = useCbcAccountInformationQuery(options);
  const queries = isOpen ? [eligibility, information] : [];
  const refresh = useRefreshOnFocus(...queries);

  const answer = eligibility.data?.cbcCanOrderWallet;
  const account = information.data?.cbcAccountInformation;
  const decide = (): Standing | undefined => {
    if (!isOpen) return 'COMING_SOON';
    if (answer?.canOrderWallet === false) {
      return answer.reason === 'PendingOrder' ? 'PROCESSING' : 'INELIGIBLE';
    }
    // An answer without a record is a failure, and says nothing about the customer.
    if (!account) return 'FAILED';
    // Whoever may order, and can't yet, has no debts either.
    return account.accountHolders?.length && account.address ? undefined : 'INCOMPLETE';
  };
  return { queries, refresh, account, standing: decide() };
}

export function useSignup() {
  const { setParams } = useNavigation();
  // The tab's first screen would lead straight back to the sign-up.
  useEffect(() => setParams({ isFromHome: true }), [setParams]);

  const { queries, refresh, account, standing } = useStanding();
  const [step, setStep] = useState<Step>('ONBOARDING');
  useIDVerificationRedirect(step === 'SUCCESS');
  const holders = useCardHolders(account?.accountHolders ?? []);
  const monthsExemptFromCharges = account?.monthsExemptFromCharges ?? 0;

  const [hasSubmissionError, setSubmissionError] = useState(false);
  const [hasTried, setTried] = useState(false);
  const trackOrder = useTrackCashbackNewServiceConfirmOrderClicked();
  const trackFailure = useTrackCashbackNewServiceOrderFailedMessageViewed();
  const [order, isSubmitting] = usePromiseState(async () => {
    if (!holders.main || !holders.isComplete) return;
    setSubmissionError(false);
    const variables = prepareData(holders.main, holders.additional);
    const counts = { months_exempt_from_charges: monthsExemptFromCharges };
    trackOrder({ ...counts, number_of_cards: [variables.cardHolders].flat().length });
    try {
      await placeOrder(variables, hasTried);
      setStep('SUCCESS');
      // The issuer may want to see a document now.
      void refreshAccount();
    } catch {
      trackFailure(counts);
      setSubmissionError(true);
    }
    setTried(true);
  });

  const confirm = () => {
    setSubmissionError(false);
    setStep('CONFIRMATION');
  };
  return {
    queries,
    retry: () => void refresh(),
    status: step === 'SUCCESS' ? step : (standing ?? step),
    monthsExemptFromCharges,
    deliveryAddress: account?.address,
    holders,
    hasSubmissionError,
    isSubmitting,
    order: () => void order(),
    start: () => setStep('MAIN_CARDHOLDER'),
    startAgain: () => {
      holders.startAgain();
      setStep('ONBOARDING');
    },
    leaveMain: () => (holders.additionalRequired ? setStep('ADDITIONAL_CARDHOLDER') : confirm()),
    confirm,
    returnToMain: () => setStep('MAIN_CARDHOLDER'),
    leaveConfirmation: () =>
      setStep(holders.additionalRequired ? 'ADDITIONAL_CARDHOLDER' : 'MAIN_CARDHOLDER'),
  };
}
