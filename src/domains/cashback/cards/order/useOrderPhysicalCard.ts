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

/** Orders the card. After a lost response it checks the card's type, since a second order would be a second card. */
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

/** The steps of an order. */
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
  // Fetched at each visit, since customers change their address outside the app.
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
      // At once: `leadOn` waits for a render, in which this screen would say that the card was ordered before.
      if (isFocused()) succeed();
      else leadOn(succeed);
    } catch (error) {
      captureException(error, { tags: { namespace: 'cashback' }, contexts: { extra: { walletId } } });
      if (session !== getSession()) return;
      // Also for customers who have left the screen, since they would wait for the card.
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
