/*
 * Defines the order as an action that outlives the page that started it. The mutation is sent
 * first, a fresh query of the card can settle an unclear result, and an outcome that no page has
 * told is reported from here. useOrderPhysicalCard runs the action, and CardRows reads its state
 * by card id.
 */
import { captureException } from '@/core/crash';
import { confirmed } from '@/core/graphql/changes';
import { client } from '@/core/graphql/client';
import { RootNavigation } from '@/core/navigation';
import { defineAction, tellOutcome } from '@/components/actions';
import { CASHBACK_CARD_TYPE } from '../../shared/constants';
import { CardsRoutes } from '../routeNames';
import { CbcConvertToPhysicalDocument, GetCbcCardForOrderPhysicalCardDocument } from './order.generated';

/**
 * The walletId isn't sent to the API. It serves the crash report and the route of the error page.
 */
type Order = { cardId: string; walletId: string };

const context = { withCastleToken: true };

/** Orders a physical card in place of a virtual one. Its subject is the card's id. */
export const physicalCardOrder = defineAction<Order, object>({
  async send({ cardId }: Order) {
    const variables = { cardID: cardId };
    const { data } = await client.mutate({ mutation: CbcConvertToPhysicalDocument, variables, context });
    return confirmed(data?.card);
  },
  // Bypasses the cache, which may still hold the type from before the order. An empty object means
  // that the order is proven, while undefined leaves it open.
  async check({ cardId }) {
    const { data } = await client.query({
      query: GetCbcCardForOrderPhysicalCardDocument,
      variables: { cardId },
      fetchPolicy: 'network-only',
      context,
    });
    return data?.card?.type === CASHBACK_CARD_TYPE.PHYSICAL ? {} : undefined;
  },
  onFailed: (error, { walletId }) =>
    void captureException(error, { tags: { namespace: 'cashback' }, contexts: { extra: { walletId } } }),
  onUntold(outcome) {
    const { walletId } = outcome.input;
    // The app lock closes all pages.
    const canOpen = outcome.status === 'refused' && RootNavigation.isReady();
    // Just a refused order gets the error page, and that needs a navigator that is ready. Other
    // outcomes, or a refusal behind the lock, are told by tellOutcome.
    if (canOpen) RootNavigation.open(CardsRoutes.OrderPhysicalCardError, { walletId });
    else tellOutcome('your card was ordered')(outcome);
  },
});
