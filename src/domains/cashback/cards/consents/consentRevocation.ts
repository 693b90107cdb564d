/*
 * Defines how a consent is revoked, how to find out whether that worked, and what follows each
 * outcome. On success the consent leaves the Apollo cache, and a failure goes to the crash
 * reports.
 */
import { captureException } from '@/core/crash';
import { confirmed } from '@/core/graphql/changes';
import { client } from '@/core/graphql/client';
import { defineAction, tellOutcome } from '@/components/actions';
import { ListCbcActiveConsentDocument, RevokeCbcConsentDocument } from './consents.generated';

type Consent = { id: string; tppName: string };

/** Revokes a consent. Its subject is the consent's id. */
export const consentRevocation = defineAction({
  // A response without errors isn't enough: the field can be null or false, so it goes through
  // `confirmed`.
  async send({ id }: Consent) {
    const { data } = await client.mutate({ mutation: RevokeCbcConsentDocument, variables: { id } });
    confirmed(data?.revokeConsent, 'Unable to revoke consent');
    return {};
  },
  // Skips the cache, which may still hold the consent. An empty list proves the revocation, while
  // a null list proves nothing and gives undefined.
  async check({ id }) {
    const { data } = await client.query({ query: ListCbcActiveConsentDocument, fetchPolicy: 'no-cache' });
    return data?.consents?.every((consent) => consent.id !== id) ? {} : undefined;
  },
  // Removes the consent from every list that is shown.
  onDone: (_, { id }) => client.cache.evict({ id: client.cache.identify({ __typename: 'CbcConsent', id }) }),
  onUntold: tellOutcome('the access was revoked'),
  onFailed(error, { id }) {
    const extra = { openBankingConsentId: id };
    captureException(error, { tags: { namespace: 'cashback' }, contexts: { extra } });
  },
});
