import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { appVersionLink } from '@/core/graphql/links/appVersionLink';
import { bearer } from '@/core/graphql/links/headers';
import { httpLink } from '@/core/graphql/links/httpLink';
import { timeLimitLink } from '@/core/graphql/links/timeLimitLink';
import { getGroupTokens } from '@/core/session/tokens/identity';
import {
  GetCbcWalletsForDigitalProviderDocument,
  CbcGenerateTimeBasedSecretDocument,
} from '../phoneWallets.generated';

/**
 * The extension's own client. The app's client also renews sessions and opens screens, which the extension doesn't
 * have.
 */
const client = new ApolloClient({
  cache: new InMemoryCache(),
  link: ApolloLink.from([timeLimitLink, appVersionLink, httpLink]),
  devtools: { enabled: false },
});

/**
 * Sends the access token of the customer who is logged in to the app. Nothing is cached, since the next request may be
 * for another customer.
 */
const inSession = async () => ({
  fetchPolicy: 'no-cache' as const,
  context: { headers: { authorization: bearer((await getGroupTokens())?.accessToken ?? '') } },
});

export async function fetchWallets() {
  const { data } = await client.query({
    query: GetCbcWalletsForDigitalProviderDocument,
    ...(await inSession()),
  });
  return data?.wallets;
}

export async function fetchSecret(cardId: string) {
  const { data } = await client.mutate({
    mutation: CbcGenerateTimeBasedSecretDocument,
    variables: { cardId },
    ...(await inSession()),
  });
  return data?.cbcGenerateTimeBasedSecret;
}
