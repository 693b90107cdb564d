import { useIsFocused, useNavigationState } from '@react-navigation/native';
import { useState } from 'react';
import { FeatureId, useBooleanFlagValue } from '@/core/flags';
import { useNavigation } from '@/core/navigation';
import { useCbcCardQuery } from '../../cards';
import { OnboardingRoutes } from '../routeNames';

export type CardParams = { cardId: string; walletId: string };

export type Step = 'ready' | 'verify' | 'failure' | 'success';

/**
 * The shared logic for changing a cardholder's contact details. Each visit to the screen asks for the password, so that
 * nobody else finds the form open. The typed text is still there afterwards.
 */
export function useContactChange(params: CardParams, firstStep: Step = 'ready') {
  const { goBack, popTo } = useNavigation();
  // A form that was opened by its address has only the tab's first screen beneath it.
  const canReturn = useNavigationState(({ index }) => index) > 1;
  const enabled = useBooleanFlagValue(FeatureId.CASHBACK_CARDHOLDER_DETAILS, false);
  const response = useCbcCardQuery({ variables: { cardId: params.cardId }, skip: !enabled });
  const card = response.data?.card;
  const [step, setStep] = useState(firstStep);

  const isFocused = useIsFocused();
  const [isUnlocked, setUnlocked] = useState(false);
  if (isUnlocked && !isFocused) setUnlocked(false);

  return {
    enabled,
    response,
    card,
    /** The input that the requests have in common. */
    holder: { ...params, cardHolderId: card?.holderDetails.id ?? '' },
    step,
    setStep,
    isFocused,
    isLocked: !isUnlocked && step !== 'success' && step !== 'failure',
    unlock: () => setUnlocked(true),
    leave: () => (canReturn ? goBack() : popTo(OnboardingRoutes.ViewCardholderDetails, params)),
  };
}

export type ContactChange = ReturnType<typeof useContactChange>;
