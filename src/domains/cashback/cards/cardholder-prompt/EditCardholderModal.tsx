/*
 * Connects the cardholder prompt to the wallet named in the route. The wallet query supplies the
 * second cardholder's active card, which gives the prompt its name and the next form its card id.
 * Both buttons record a dismissal before they navigate, but adding a number does so only once the
 * card is known.
 */
import { useEffect } from 'react';
import { FeatureId, useBooleanFlagValue } from '@/core/flags';
import { useNavigation, useRouteParams } from '@/core/navigation';
import { useAndroidBackButton } from '@/components/hooks';
import { PageLoader } from '@/components/loading';
import { OnboardingRoutes } from '../../onboarding/routeNames';
import { CashbackSplashModals, useRegisterSplashModal } from '../../shared/prompts';
import { useGetCbcWalletQuery } from '../../wallet';
import { findAdditionalCardholderCard } from '../cardRules';
import { CardsRoutes } from '../routeNames';
import { CardholderOnboarding } from './CardholderOnboarding';
import { useCardholderOnboardingModal } from './useCardholderOnboardingModal';

/** Asks for the mobile number of the second cardholder, who can't get codes for online payments without one. */
export function EditCardholderModal() {
  const { walletId } = useRouteParams(CardsRoutes.EditCardholderOnboardingModal);
  const { navigate, goBack } = useNavigation();
  const isOffered = useBooleanFlagValue(FeatureId.CASHBACK_CARDHOLDER_DETAILS, false);
  const { data } = useGetCbcWalletQuery({ variables: { walletId }, context: { withCastleToken: true } });
  // Undefined until the wallet has loaded, so the prompt can appear at first without a name.
  const card = findAdditionalCardholderCard(data?.wallet?.cards ?? []);
  const { dismiss } = useCardholderOnboardingModal();
  useRegisterSplashModal(CashbackSplashModals.EditCardholderOnboardingModal);
  // Ignores Android's back button: the customer has to choose one of the screen's buttons.
  useAndroidBackButton(() => true);
  // Going back is a side effect, so it waits for an effect instead of running during render. The
  // loader fills the screen until then.
  useEffect(() => {
    if (!isOffered) goBack();
  }, [isOffered, goBack]);

  if (!isOffered) return <PageLoader />;
  return (
    <CardholderOnboarding
      name={card?.holderDetails.firstName ?? ''}
      onAddMobileNumber={() => {
        // Without a card there is no id for the form, so the press does nothing and isn't recorded
        // as a dismissal.
        if (!card) return;
        dismiss();
        navigate(OnboardingRoutes.EditCardholderMobile, { walletId, cardId: card.id });
      }}
      onDismiss={() => {
        dismiss();
        goBack();
      }}
    />
  );
}
