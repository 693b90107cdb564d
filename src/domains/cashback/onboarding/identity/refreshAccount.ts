import { client } from '@/core/graphql/client';
import { GetCbcAccountForIdVerificationDocument } from './identity.generated';

/** Fetches the account, which updates all screens that use it. */
export async function fetchAccount() {
  const { data } = await client.query({
    query: GetCbcAccountForIdVerificationDocument,
    fetchPolicy: 'network-only',
    context: { withCastleToken: true },
  });
  return data?.account;
}

/** The same for callers that don't need the account. If it fails, all screens keep their data. */
export const refreshAccount = () => fetchAccount().catch(() => undefined);
