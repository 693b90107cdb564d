import { defineAction } from '@/core/actions';
import { captureException } from '@/core/crash';
import { client } from '@/core/graphql/client';
import { Refusal } from '@/core/graphql/isRefused';
import { ListCbcActiveConsentDocument, RevokeCbcConsentDocument } from './consents.generated';

type Consent = { id: string; tppName: string };

/** Revokes a consent. Its subject is the consent's id. */
export const consentRevocation = defineAction({
  async send({ id }: Consent) {
    const { data } = await client.mutate({ mutation: RevokeCbcConsentDocument, variables: { id } });
    if (data?.revokeConsent !== true) throw new Refusal('Unable to revoke consent');
    return {};
  },
  async check({ id }) {
    const { data } = await client.query({ query: ListCbcActiveConsentDocument, fetchPolicy: 'no-cache' });
    return data && !data.consents?.some((consent) => consent.id === id) ? {} : undefined;
  },
  // Removes the consent from every list that is shown.
  onDone: (_, { id }) => client.cache.evict({ id: client.cache.identify({ __typename: 'CbcConsent', id }) }),
  onFailed(error, { id }) {
    const extra = { openBankingConsentId: id };
    captureException(error, { tags: { namespace: 'cashback' }, contexts: { extra } });
  },
});
