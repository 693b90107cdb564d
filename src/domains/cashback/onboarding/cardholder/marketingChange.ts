/*
 * Sends a marketing preference for a cardholder, and can find out from a fresh fetch whether it
 * was stored. The switch on the details screen runs it and reads its state.
 */
import { confirmed } from '@/core/graphql/changes';
import { client } from '@/core/graphql/client';
import { defineAction, tellFailure } from '@/components/actions';
import { CbcSetCardHolderMarketingDocument } from './cardholder.generated';
import { fetchHolder } from './holder';

/**
 * The mutation uses cardHolderId, while cardId serves the check.
 */
type Change = { cardId: string; cardHolderId: string; optedIn: boolean };

/** Changes a cardholder's marketing preference. Its subject is the card's id. */
export const marketingChange = defineAction({
  isSwitch: true,
  async send({ cardHolderId, optedIn }: Change) {
    const { data } = await client.mutate({
      mutation: CbcSetCardHolderMarketingDocument,
      variables: { cardHolderId, optedIn },
      context: { withCastleToken: true },
    });
    confirmed(data?.cbcSetCardHolderMarketing);
    return {};
  },
  // A null preference or a missing holder equals neither true nor false, so it doesn't confirm a
  // change to off.
  check: async ({ cardId, optedIn }) =>
    (await fetchHolder(cardId))?.optedInToMarketing === optedIn ? {} : undefined,
  onUntold: tellFailure(
    'your marketing preferences were changed',
    'Oops',
    "We couldn't change your marketing preferences. Please try again.",
  ),
});
