import { ApolloLink } from '@apollo/client';
import { throwError, timeout } from 'rxjs';
import { settings } from '@/core/settings';

/**
 * Ends what takes too long, with everything that belongs to it: a proof against fraud, a renewed session, the second
 * sending. Otherwise a server that never answers would hold the screen that waits for it, and every later try.
 */
export const timeLimitLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    timeout({ each: settings.requestLimit, with: () => throwError(() => new Error('No answer in time')) }),
  ),
);
