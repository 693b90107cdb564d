import { ApolloLink } from '@apollo/client';
import { from, switchMap } from 'rxjs';
import { createCastleRequestToken } from '@/core/platform/fraud';
import { setHeaders } from './headers';

/** Proves to the API that a sensitive operation comes from this phone. Each sending gets a token of its own. */
export const castlelink = new ApolloLink((operation, forward) => {
  if (!operation.getContext().withCastleToken) return forward(operation);
  return from(createCastleRequestToken()).pipe(
    switchMap((token) => {
      if (token) setHeaders(operation, { 'castle-token': token });
      return forward(operation);
    }),
  );
});
