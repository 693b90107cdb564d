import { ApolloLink } from '@apollo/client';
import { Subject, takeUntil, throwIfEmpty } from 'rxjs';
import { store } from '@/core/state/store';
import { onLogout } from '@/core/session/onLogout';
import { accessTokenAtom } from '@/core/session/state/auth';
import { bearer, setHeaders } from './headers';

const loggedOut = new Subject<void>();
onLogout(() => loggedOut.next());

/**
 * Adds the access token, and ends the operation at a log-out: neither its response nor a retry may reach the next
 * customer's session.
 */
export const authLink = new ApolloLink((operation, forward) => {
  setHeaders(operation, { authorization: bearer(store.get(accessTokenAtom)) });
  return forward(operation).pipe(
    takeUntil(loggedOut),
    throwIfEmpty(() => new Error('The session ended before the answer came')),
  );
});
