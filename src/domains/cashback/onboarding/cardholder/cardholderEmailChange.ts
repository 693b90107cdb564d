/*
 * Sends a new email address for a cardholder, and after success updates the cached card and
 * reports an analytics event. If the outcome of the request is unclear, the check fetches the
 * holder and compares the stored address.
 */
import { track } from '@/core/analytics/tracker';
import { captureException } from '@/core/crash';
import { confirmed } from '@/core/graphql/changes';
import { client } from '@/core/graphql/client';
import { defineAction, tellOutcome } from '@/components/actions';
import { onboardingEvents } from '../analytics';
import { CbcSetCardHolderEmailDocument } from './cardholder.generated';
import { fetchHolder, showContact } from './holder';
import type { CardParams } from './useContactChange';
import { contextsOf } from './useViewCardholderDetails';

type Change = CardParams & { cardHolderId: string; email: string };

/** Changes a cardholder's e-mail address. Its subject is the card's id. */
export const cardholderEmailChange = defineAction({
  async send({ cardHolderId, email }: Change) {
    const { data } = await client.mutate({
      mutation: CbcSetCardHolderEmailDocument,
      variables: { cardHolderId, email },
      context: { withCastleToken: true },
    });
    confirmed(data?.cbcSetCardHolderEmail);
    return {};
  },
  // The comparison is exact, unlike the one for mobile numbers, so an address stored with
  // different capitals wouldn't count as changed. A missing holder gives undefined too.
  check: async ({ cardId, email }) => ((await fetchHolder(cardId))?.email === email ? {} : undefined),
  onDone(_, change) {
    // The mutation returns only a boolean, so the new address is written to the cache here.
    showContact(change.cardId, { email: change.email });
    track(onboardingEvents.cashbackCardCardholderEditEmailSuccessEvent({}, contextsOf(change, false)));
  },
  onUntold: tellOutcome('the email address was changed'),
  onFailed: (error) => void captureException(error, { tags: { namespace: 'cashback' } }),
});
