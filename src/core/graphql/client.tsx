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

/** The one client of the app. Its links limit, authorise, protect, repair, report and send each operation. */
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
  devtools: { enabled: false },
});

// Unlike a reset, this asks nothing again in the name of nobody.
onLogout(() => void client.clearStore());

/**
 * For the client library's own hooks. The generated ones bring the client along, so that this belongs around
 * the logged-in screens, and the first screen does without the library.
 */
export function GraphQLClientProvider({ children }: { children: ReactNode }) {
  return <ApolloProvider client={client}>{children}</ApolloProvider>;
}
