import { useEffect, useState } from 'react';
import { FeatureId, useBooleanFlagValue } from '@/core/flags';
import { useNavigation } from '@/core/navigation';
import { sayUnconfirmed, useAction } from '@/components/actions';
import { useRefreshOnFocus } from '@/components/hooks';
import { useIDVerificationRedirect } from '../identity/useIDVerificationRedirect';
import { cardOrder, PLACED } from './cardOrder';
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
  const { queries, refresh, account, standing } = useStanding();
  const holders = useCardHolders(account?.accountHolders ?? []);

  const order = useAction(cardOrder, 'customer', {
    onDone: () => setStep('SUCCESS'),
    // The confirmation shows a refusal.
    onFailed: (_error, _order, status) => status === 'refused' || void sayUnconfirmed(PLACED),
  });
  const { state, isRunning } = order;
  const isOrdered = state.status === 'done';
  /** An order that was sent and isn't known to have succeeded, maybe from an earlier visit. */
  const sent = isOrdered || state.status === 'idle' ? undefined : state.input;
  const [step, setStep] = useState<Step>(sent ? 'CONFIRMATION' : 'ONBOARDING');
  useIDVerificationRedirect(isOrdered);

  // Going back leads to the Home tab, since the Cashback tab's first screen would open the sign-up again.
  const isUnfinished = step !== 'ONBOARDING' && step !== 'SUCCESS';
  useEffect(() => setParams({ isFromHome: true, isUnfinished }), [setParams, isUnfinished]);

  const findStatus = () => {
    if (step === 'SUCCESS') return step;
    if (isRunning) return 'CONFIRMATION';
    // The API may still offer an order for a while after one was placed.
    return standing ?? (isOrdered ? 'PROCESSING' : step);
  };
  const people =
    holders.main && holders.isComplete ? { main: holders.main, additional: holders.additional } : sent;
  const confirm = () => {
    cardOrder.forget('customer');
    setStep('CONFIRMATION');
  };
  const monthsExemptFromCharges = account?.monthsExemptFromCharges ?? 0;
  return {
    queries,
    retry: () => void refresh(),
    status: findStatus(),
    monthsExemptFromCharges,
    deliveryAddress: account?.address,
    holders,
    people: isRunning ? sent : people,
    hasSubmissionError: state.status === 'refused',
    isSubmitting: isRunning,
    order: () => people && order.run({ ...people, monthsExemptFromCharges }),
    start: () => setStep('MAIN_CARDHOLDER'),
    startAgain: () => {
      holders.startAgain();
      setStep('ONBOARDING');
    },
    leaveMain: () => (holders.additionalRequired ? setStep('ADDITIONAL_CARDHOLDER') : confirm()),
    confirm,
    returnToMain: () => setStep('MAIN_CARDHOLDER'),
    leaveConfirmation: () => {
      // This step stays visible while the order is running, and then shows whether it has failed.
      if (!isRunning) setStep(holders.additionalRequired ? 'ADDITIONAL_CARDHOLDER' : 'MAIN_CARDHOLDER');
    },
  };
}
