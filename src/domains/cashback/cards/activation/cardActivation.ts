/*
 * Defines how a card activation is sent, checked and tracked. send tracks the click before the
 * request goes out, so failed tries count as clicks too, while the activated event waits for
 * onDone. If the outcome is in doubt, check reads the card's status.
 */
import { track } from '@/core/analytics/tracker';
import { client } from '@/core/graphql/client';
import { defineAction, tellOutcome } from '@/components/actions';
import { cashbackCardCustomerEntity } from '../../shared/analytics';
import { CASHBACK_CARD_STATUS } from '../../shared/constants';
import { cardsEvents } from '../analytics';
import { CbcCardDocument } from '../card.generated';
import { CbcActivateCardDocument } from './activation.generated';

type Activation = { walletId: string; cardId: string; code: string };

const context = { withCastleToken: true };

/**
 * The arguments shared by both events. As a const tuple, they can be spread into the event calls.
 */
const aboutCard = ({ walletId, cardId }: Activation) =>
  [{ card_id: cardId }, { contexts: [cashbackCardCustomerEntity({ wallet_id: walletId })] }] as const;

/** Activates a card with the code from its sticker. Its subject is the card's id. */
export const cardActivation = defineAction({
  async send(activation: Activation) {
    track(cardsEvents.cashbackCardActivationClickedEvent(...aboutCard(activation)));
    const { data } = await client.mutate({
      mutation: CbcActivateCardDocument,
      variables: { cardID: activation.cardId, activationCode: activation.code },
      context,
    });
    // Without this, a response with a null card would count as an activation.
    if (!data?.card) throw new Error('The API returned no card');
    return {};
  },
  // An active card doesn't accept its code again.
  async check({ cardId }) {
    // The cache may still hold the status from before the activation, so this must ask the
    // network.
    const { data } = await client.query({
      query: CbcCardDocument,
      variables: { cardId },
      fetchPolicy: 'network-only',
      context,
    });
    return data?.card?.status === CASHBACK_CARD_STATUS.ACTIVE ? {} : undefined;
  },
  onUntold: tellOutcome('your card was activated'),
  onDone: (_, activation) => track(cardsEvents.cashbackCardActivatedEvent(...aboutCard(activation))),
});
