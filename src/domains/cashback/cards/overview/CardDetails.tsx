/*
 * Lists the rows that lead from a card to its details and, behind a flag, to its cardholder. No
 * secrets are loaded here: the rows just navigate, and the target pages get the two ids.
 */
import { FeatureId, useBooleanFlagValue } from '@/core/flags';
import { BubbleKit } from '@/components/bubble-kit';
import { useNavigateOnPress } from '@/components/hooks';
import { EyeMediumIcon, UserMediumIcon } from '@/design-system/icons';
import { OnboardingRoutes } from '../../onboarding/routeNames';
import { CardsRoutes } from '../routeNames';
import { useIconStyle } from './useIconStyle';

export const TEST = { DETAILS: 'cashback-cards-card-details' };

/**
 * The whole props object is handed on as the params of both routes, so a prop added here would
 * also travel to them.
 */
type Props = { cardId: string; walletId: string };

/** The rows that open the card's secrets and the cardholder's details. */
export function CardDetails(card: Props) {
  const iconStyle = useIconStyle();
  // Defaults to false, so the second row stays hidden until the flag is switched on.
  const hasCardholderDetails = useBooleanFlagValue(FeatureId.CASHBACK_CARDHOLDER_DETAILS, false);
  const openDetails = useNavigateOnPress(CardsRoutes.ViewCardDetails, card);
  // Created even if its row is hidden, because a hook can't be called conditionally.
  const openCardholder = useNavigateOnPress(OnboardingRoutes.ViewCardholderDetails, card);
  return (
    <BubbleKit.Container.Grouped>
      <BubbleKit.Row.Navigate
        testID={TEST.DETAILS}
        icon={EyeMediumIcon}
        iconStyle={iconStyle}
        title="Card details"
        subtitle="Securely view your card's PIN, number, expiry date and security code."
        onPress={openDetails}
      />
      {hasCardholderDetails && (
        <BubbleKit.Row.Navigate
          testID={TEST.DETAILS}
          icon={UserMediumIcon}
          iconStyle={iconStyle}
          title="Cardholder details"
          subtitle="View and update the contact details associated with this card."
          onPress={openCardholder}
        />
      )}
    </BubbleKit.Container.Grouped>
  );
}
