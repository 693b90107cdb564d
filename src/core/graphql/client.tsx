import { ApolloClient, ApolloLink } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import type { ReactNode } from 'react';
import { onLogout } from '@/core/session/onLogout';
import { cache } from './cache';
import { appVersionLink } from './links/appVersionLink';
import { authLink } from './links/authLink';
import { castlelink } from './links/castlelink';
import { errorReportLink } from './links/errorReportLink';
import { httpLink } from './links/httpLink';
import { timeLimitLink } from './links/timeLimitLink';
import { tokenRefreshLink } from './links/tokenRefreshLink';

/**
 * The app's only GraphQL client. Its links set the time limit, add tokens and headers, refresh the session, report
 * errors and send the operation.
 */
export const client = new ApolloClient({
  cache,
  link: ApolloLink.from([
    timeLimitLink,
    authLink,
    castlelink,
    tokenRefreshLink,
    errorReportLink,
    appVersionLink,
    httpLink,
  ]),
  // A refetch adds to what other queries have loaded, as the first fetch does.
  defaultOptions: { watchQuery: { refetchWritePolicy: 'merge' } },
  devtools: { enabled: false },
});

// `resetStore` would repeat the open queries, with nobody logged in.
onLogout(() => void client.clearStore());

/**
 * For the client library's own hooks. The generated hooks bring the client along, so only the logged-in screens stand
 * in this provider, and the first screen loads without the library.
 */
export function GraphQLClientProvider({ children }: { children: ReactNode }) {
  return <ApolloProvider client={client}>{children}</ApolloProvider>;
}
