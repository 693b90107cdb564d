import { client } from '@/core/graphql/client';
import { GetCbcAccountForIdVerificationDocument } from './identity.generated';

/**
 * Fetches the account, which updates all screens that use it. The client doesn't merge this request into a running one,
 * whose response may be older than the last change.
 */
export async function fetchAccount() {
  const { data } = await client.query({
    query: GetCbcAccountForIdVerificationDocument,
    fetchPolicy: 'network-only',
    context: { withCastleToken: true, queryDeduplication: false },
  });
  return data?.account;
}

/** The same, but resolves to undefined if it fails. All screens then keep their data. */
export const refreshAccount = () => fetchAccount().catch(() => undefined);
