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

/** Why the customer can't order a card. */
type Standing = 'COMING_SOON' | 'PROCESSING' | 'INELIGIBLE' | 'INCOMPLETE' | 'FAILED';
/** The steps of an order. */
type Step = 'ONBOARDING' | 'MAIN_CARDHOLDER' | 'ADDITIONAL_CARDHOLDER' | 'CONFIRMATION' | 'SUCCESS';

function useStanding() {
  const isOpen = useBooleanFlagValue(FeatureId.CASHBACK_SIGNUP, true);
  // Never from the cache, since customers also pay debts and order cards elsewhere.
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
    // A response without an account is an error. It doesn't mean that the customer isn't eligible.
    if (!account) return 'FAILED';
    // The customer is eligible, but the account lacks details that the order needs.
    return account.accountHolders?.length && account.address ? undefined : 'INCOMPLETE';
  };
  return { queries, refresh, account, standing: decide() };
}

export function useSignup() {
  const { setParams } = useNavigation();
  // Going back leads to the Home tab, since the Cashback tab's first screen would open the sign-up again.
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
      // The order may have made an identity document necessary.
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
