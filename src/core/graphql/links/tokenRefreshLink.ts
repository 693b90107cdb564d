import { ApolloLink } from '@apollo/client';
import { from, switchMap } from 'rxjs';
import { addDebugBreadcrumb } from '@/core/crash';
import { RootNavigation } from '@/core/navigation';
import { store } from '@/core/state/store';
import { SessionExpiredRoutes } from '@/core/session/routeNames';
import { accessTokenAtom, isLoggedInAtom } from '@/core/session/state/auth';
import { refreshTokens } from '@/core/session/tokens/refreshTokens';
import { bearer, setHeaders } from './headers';

/** An UNAUTHENTICATED error with its own message means wrong input, such as a password, and not an expired session. */
export const isAuthenticationError = (errors: NonNullable<ApolloLink.Result['errors']>) =>
  errors.some(({ extensions }) => extensions?.code === 'UNAUTHENTICATED' && !extensions.message);

/** Lets the customer retry or log out while the refresh goes on behind the screen. */
export function onRetriableError() {
  if (!store.get(isLoggedInAtom) || !RootNavigation.isReady()) return;
  if (RootNavigation.getCurrentRoute()?.name === SessionExpiredRoutes.Retry) return;
  RootNavigation.push(SessionExpiredRoutes.Retry);
}

/**
 * On the screen of an expired session no refresh can succeed. Another failure would log the customer out before they
 * have read the message.
 */
const isExpiryExplained = () => RootNavigation.getCurrentRoute()?.name === SessionExpiredRoutes.Expired;

/** Refreshes the session for operations that wait for it. */
export function refreshSession() {
  addDebugBreadcrumb('GraphQL: refreshing the session');
  return refreshTokens({ maxRetries: 5, retryDelay: 1000, throwErrors: true, onRetriableError });
}

async function freshAccessToken(refused?: string) {
  const current = store.get(accessTokenAtom);
  // Another operation has refreshed the token since this request was sent.
  if (bearer(current) !== refused) return current;
  return (await refreshSession())?.accessToken;
}

/** On an UNAUTHENTICATED error, refreshes the session and sends the operation once more. */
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
