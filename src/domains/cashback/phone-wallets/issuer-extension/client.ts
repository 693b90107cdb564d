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

/** The app's own client renews sessions and moves screens, and there is neither here. */
const client = new ApolloClient({
  cache: new InMemoryCache(),
  link: ApolloLink.from([timeLimitLink, appVersionLink, httpLink]),
  devtools: { enabled: false },
});

/** In the name of whoever is logged in now. Nothing is kept, since that may be somebody else the next time. */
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
