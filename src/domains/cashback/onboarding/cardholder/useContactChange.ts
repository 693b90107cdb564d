import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { captureException } from '@/core/crash';
import { FeatureId, useBooleanFlagValue } from '@/core/flags';
import { client } from '@/core/graphql/client';
import { useNavigation } from '@/core/navigation';
import { useCbcCardQuery } from '../../cards';
import { OnboardingRoutes } from '../routeNames';

export type CardParams = { cardId: string; walletId: string };

export type Step = 'ready' | 'verify' | 'failure' | 'success';

/**
 * The shared logic for changing a cardholder's contact details. Each visit to the screen asks for the password, so that
 * nobody else finds the form open. The typed text is still there afterwards.
 */
export function useContactChange(params: CardParams) {
  const { canGoBack, goBack, navigate } = useNavigation();
  const enabled = useBooleanFlagValue(FeatureId.CASHBACK_CARDHOLDER_DETAILS, false);
  const response = useCbcCardQuery({ variables: { cardId: params.cardId }, skip: !enabled });
  const card = response.data?.card;
  const [step, setStep] = useState<Step>('ready');

  const isFocused = useIsFocused();
  const [isUnlocked, setUnlocked] = useState(false);
  if (isUnlocked && !isFocused) setUnlocked(false);

  /** Writes the new value to the cache, so that all screens show it even if the next refetch fails. */
  const showChange = (change: { email: string } | { mobile: string }) => {
    const { cache } = client;
    cache.modify({
      id: cache.identify({ __typename: 'CbcCard', id: params.cardId }),
      fields: { holderDetails: (holder) => ({ ...holder, ...change }) },
    });
    setStep('success');
  };

  return {
    params,
    enabled,
    response,
    card,
    /** The cardholder's id, which the mutations need. */
    getHolderId: () => {
      const id = card?.holderDetails.id;
      if (!id) throw new Error('Card holder not found');
      return id;
    },
    step,
    setStep,
    isFocused,
    isLocked: !isUnlocked && step !== 'success',
    unlock: () => setUnlocked(true),
    showChange,
    fail: (error: unknown) => {
      captureException(error, { tags: { namespace: 'cashback' } });
      setStep('failure');
    },
    leave: () => (canGoBack() ? goBack() : navigate(OnboardingRoutes.ViewCardholderDetails, params)),
  };
}

export type ContactChange = ReturnType<typeof useContactChange>;
