/*
 * Collects what the order screen needs: the flag, the delivery address, the card, the current step
 * and the running order. Both queries are skipped while the flag is off. The step is local state,
 * whereas the order belongs to the shared action under the card's id, so a new visit finds an
 * order that is still running.
 */
import { useState } from 'react';
import { FeatureId, useBooleanFlagValue } from '@/core/flags';
import { useNavigation, useRouteParams } from '@/core/navigation';
import { useAction } from '@/components/actions';
import { needing, useRefreshOnFocus } from '@/components/hooks';
import { CASHBACK_CARD_TYPE } from '../../shared/constants';
import { CardsRoutes } from '../routeNames';
import {
  useGetCbcAccountForOrderPhysicalCardQuery,
  useGetCbcCardForOrderPhysicalCardQuery,
} from './order.generated';
import { physicalCardOrder } from './physicalCardOrder';

const context = { withCastleToken: true };

/** The steps of an order. */
export const STATUS = {
  READY: 'READY',
  CONFIRMATION: 'CONFIRMATION',
  CHANGE_ADDRESS: 'CHANGE_ADDRESS',
  CONTACT: 'CONTACT',
} as const;

export function useOrderPhysicalCard() {
  const { cardId, walletId } = useRouteParams(CardsRoutes.OrderPhysicalCard);
  const { navigate } = useNavigation();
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
  const order = useAction(physicalCardOrder, cardId, {
    onDone: () => navigate(CardsRoutes.OrderPhysicalCardSuccess, { walletId }),
  });
  const { isRunning, state } = order;
  // Once the finished order is no longer news, it outweighs the card's type, which the API may
  // still return as virtual.
  const isOrdered = state.status === 'done' && !state.isNews;

  return {
    isOffered,
    results: [needing(account, account.data?.account), card],
    address: account.data?.account?.deliveryAddress,
    card: card.data?.card,
    isEligible: !isOrdered && card.data?.card?.type === CASHBACK_CARD_TYPE.VIRTUAL,
    status: isRunning && status === STATUS.READY ? STATUS.CONFIRMATION : status,
    setStatus,
    // Resetting the step at once doesn't hide the confirmation: while the order runs, READY is
    // shown as CONFIRMATION. When it fails, isRunning becomes false and READY brings back
    // onboarding. A step chosen meanwhile, such as CHANGE_ADDRESS, is kept.
    submit() {
      order.run({ cardId, walletId });
      // After a failure the order begins anew.
      setStatus(STATUS.READY);
    },
    isSubmitting: isRunning,
  };
}
