import { ApolloLink } from '@apollo/client';
import { from, switchMap } from 'rxjs';
import { addDebugBreadcrumb } from '@/core/crash';
import { RootNavigation } from '@/core/navigation';
import { store } from '@/core/state/store';
import { SessionExpiredRoutes } from '@/core/session/routeNames';
import { accessTokenAtom, isLoggedInAtom } from '@/core/session/state/auth';
import { refreshTokens } from '@/core/session/tokens/refreshTokens';
import { bearer, setHeaders } from './headers';

/** One that says more about itself means what was entered, such as a wrong password, and not the session. */
export const isAuthenticationError = (errors: NonNullable<ApolloLink.Result['errors']>) =>
  errors.some(({ extensions }) => extensions?.code === 'UNAUTHENTICATED' && !extensions.message);

/** Lets the customer retry or leave while the refresh goes on behind the screen. */
export function onRetriableError() {
  if (!store.get(isLoggedInAtom) || !RootNavigation.isReady()) return;
  if (RootNavigation.getCurrentRoute()?.name === SessionExpiredRoutes.Retry) return;
  RootNavigation.push(SessionExpiredRoutes.Retry);
}

/** There is nothing left to renew, and another refusal would log the customer out before they have read why. */
const isExpiryExplained = () => RootNavigation.getCurrentRoute()?.name === SessionExpiredRoutes.Expired;

async function freshAccessToken(refused?: string) {
  const current = store.get(accessTokenAtom);
  // Another operation's refresh has ended while this answer was on its way.
  if (bearer(current) !== refused) return current;
  addDebugBreadcrumb('GraphQL: refreshing the session');
  const tokens = await refreshTokens({
    maxRetries: 5,
    retryDelay: 1000,
    throwErrors: true,
    onRetriableError,
  });
  return tokens?.accessToken;
}

/** Keeps back the answer "not authenticated", renews the session and sends the operation once more. */
export const tokenRefreshLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    switchMap((result) => {
      const canRenew = store.get(isLoggedInAtom) && !isExpiryExplained();
      if (!result.errors || !isAuthenticationError(result.errors) || !canRenew) return [result];
      return from(freshAccessToken(operation.getContext().headers?.authorization)).pipe(
        switchMap((accessToken) => {
          if (accessToken) setHeaders(operation, { authorization: bearer(accessToken) });
          return forward(operation);
        }),
      );
    }),
  ),
);
