import { useState } from 'react';
import { captureException } from '@/core/crash';
import { FeatureId, useBooleanFlagValue } from '@/core/flags';
import { client } from '@/core/graphql/client';
import { useNavigation, useRouteParams } from '@/core/navigation';
import { getSession } from '@/core/session/onLogout';
import { useLeadOn, usePromiseState, useRefreshOnFocus } from '@/components/hooks';
import { CASHBACK_CARD_TYPE } from '../../shared/constants';
import { CardsRoutes } from '../routeNames';
import {
  CbcConvertToPhysicalDocument,
  GetCbcCardForOrderPhysicalCardDocument,
  useGetCbcAccountForOrderPhysicalCardQuery,
  useGetCbcCardForOrderPhysicalCardQuery,
} from './order.generated';
import { useOrderedCards } from './orderedCards';

const context = { withCastleToken: true };

/** Orders the card. An order whose answer is lost may have been taken, and a second one would be a second card. */
async function order(cardId: string) {
  try {
    await client.mutate({ mutation: CbcConvertToPhysicalDocument, variables: { cardID: cardId }, context });
  } catch (error) {
    const { data } = await client
      .query({
        query: GetCbcCardForOrderPhysicalCardDocument,
        variables: { cardId },
        fetchPolicy: 'network-only',
        context,
      })
      .catch(() => ({ data: undefined }));
    if (data?.card?.type !== CASHBACK_CARD_TYPE.PHYSICAL) throw error;
  }
}

/** Where the customer is on the way to a card of plastic. */
export const STATUS = {
  READY: 'READY',
  CONFIRMATION: 'CONFIRMATION',
  CHANGE_ADDRESS: 'CHANGE_ADDRESS',
  CONTACT: 'CONTACT',
} as const;

export function useOrderPhysicalCard() {
  const { cardId, walletId } = useRouteParams(CardsRoutes.OrderPhysicalCard);
  const { isFocused, navigate } = useNavigation();
  const isOffered = useBooleanFlagValue(FeatureId.CASHBACK_ORDER_PHYSICAL_CARD, true);
  // Whoever has moved tells us outside the app, and mustn't find the old address here.
  const account = useGetCbcAccountForOrderPhysicalCardQuery({
    context,
    fetchPolicy: 'network-only',
    skip: !isOffered,
  });
  useRefreshOnFocus(account);
  const card = useGetCbcCardForOrderPhysicalCardQuery({ variables: { cardId }, context, skip: !isOffered });
  const [status, setStatus] = useState<keyof typeof STATUS>(STATUS.READY);
  const [orderedCards, setOrderedCards] = useOrderedCards();
  const leadOn = useLeadOn();

  const [submit, isSubmitting] = usePromiseState(async () => {
    const session = getSession();
    try {
      await order(cardId);
      if (session !== getSession()) return;
      setOrderedCards((ids) => [...ids, cardId]);
      const succeed = () => navigate(CardsRoutes.OrderPhysicalCardSuccess, { walletId });
      // At once: a moment later, the screen would say that the card had been ordered before.
      if (isFocused()) succeed();
      else leadOn(succeed);
    } catch (error) {
      captureException(error, { tags: { namespace: 'cashback' }, contexts: { extra: { walletId } } });
      if (session !== getSession()) return;
      // Whoever has left the screen has to hear of it too, or would wait for the card.
      setStatus(STATUS.READY);
      navigate(CardsRoutes.OrderPhysicalCardError, { walletId });
    }
  });

  return {
    isOffered,
    results: [account, card],
    address: account.data?.account?.deliveryAddress,
    card: card.data?.card,
    isEligible: !orderedCards.includes(cardId) && card.data?.card?.type === CASHBACK_CARD_TYPE.VIRTUAL,
    status,
    setStatus,
    submit: () => void submit(),
    isSubmitting,
  };
}
