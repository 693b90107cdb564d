import { ApolloLink } from '@apollo/client';
import { from, switchMap } from 'rxjs';
import { createCastleRequestToken } from '@/core/platform/fraud';
import { setHeaders } from './headers';

/** Adds a fraud-prevention token to sensitive operations, a new one for each request. */
export const castlelink = new ApolloLink((operation, forward) => {
  if (!operation.getContext().withCastleToken) return forward(operation);
  return from(createCastleRequestToken()).pipe(
    switchMap((token) => {
      if (token) setHeaders(operation, { 'castle-token': token });
      return forward(operation);
    }),
  );
});
