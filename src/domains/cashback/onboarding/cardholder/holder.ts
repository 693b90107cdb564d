import { client } from '@/core/graphql/client';
import { CbcCardDocument } from '../../cards';

type Contact = { email?: string; mobile?: string };

/** Fetches the cardholder, to find out whether a change was made. */
export async function fetchHolder(cardId: string) {
  const { data } = await client.query({
    query: CbcCardDocument,
    variables: { cardId },
    fetchPolicy: 'network-only',
  });
  return data?.card?.holderDetails;
}

/** Writes a change to the cache, so that all screens show it even if the next refetch fails. */
export function showContact(cardId: string, contact: Contact) {
  const { cache } = client;
  cache.modify({
    id: cache.identify({ __typename: 'CbcCard', id: cardId }),
    fields: { holderDetails: (holder) => ({ ...holder, ...contact }) },
  });
}
