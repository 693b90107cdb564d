/*
 * Decides whether the mobile number prompt is due, from the feature flag, the stored dismissal and
 * the second cardholder's active card.
 */
import { FeatureId, useBooleanFlagValue } from '@/core/flags';
import { findAdditionalCardholderCard } from '../cardRules';
import { useCardholderOnboardingModal } from './useCardholderOnboardingModal';

type Card = { status: string; isMainCardHolder: boolean; holderDetails: { mobile?: string | null } };

/** Whether to ask for the mobile number of the second cardholder. */
export function useCardholderOnboardingVisibility(cards: readonly Card[] | null | undefined): boolean {
  const isOffered = useBooleanFlagValue(FeatureId.CASHBACK_CARDHOLDER_DETAILS, false);
  const { hasBeenDismissedInLast7Days } = useCardholderOnboardingModal();
  const card = findAdditionalCardholderCard(cards ?? []);
  // An empty number counts as none, like null. Cards that haven't loaded give no card, and so
  // false.
  return isOffered && !hasBeenDismissedInLast7Days && card !== undefined && !card.holderDetails.mobile;
}
