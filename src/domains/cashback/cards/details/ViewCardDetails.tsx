import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useNavigation, useRouteParams } from '@/core/navigation';
import { useIsUpToDate } from '@/components/hooks';
import { ResponseHandler } from '@/components/response-handler';
import { CASHBACK_CARD_STATUS } from '../../shared/constants';
import { useCbcCardQuery } from '../card.generated';
import { CardsRoutes } from '../routeNames';
import { SecretVisit } from './SecretVisit';
import { ViewCardDetailsScreen } from './ViewCardDetailsScreen';

/** Shows a card's number and security code on request. */
export function ViewCardDetails() {
  const { cardId, walletId } = useRouteParams(CardsRoutes.ViewCardDetails);
  const { popTo } = useNavigation();
  const response = useCbcCardQuery({ variables: { cardId }, context: { withCastleToken: true } });
  const card = response.data?.card;
  const canBeSeen = card?.status === CASHBACK_CARD_STATUS.ACTIVE;
  // The card may have been activated since the last visit.
  const isUpToDate = useIsUpToDate(...(canBeSeen ? [] : [response]));
  const isUseless = useIsFocused() && isUpToDate && response.data !== undefined && !canBeSeen;
  useEffect(() => {
    // `popTo` closes this screen, so that going back from the cards doesn't lead here.
    if (isUseless) popTo(CardsRoutes.WalletCards, { walletId });
  }, [isUseless, popTo, walletId]);
  return (
    <SecretVisit cardId={cardId} walletId={walletId}>
      {(secrets) => (
        <ResponseHandler data={response} title="Loading your card details">
          {card && canBeSeen && <ViewCardDetailsScreen card={card} walletId={walletId} secrets={secrets} />}
        </ResponseHandler>
      )}
    </SecretVisit>
  );
}
