import { ApolloLink } from '@apollo/client';
import { throwError, timeout } from 'rxjs';
import { buildSettings } from '@/core/buildSettings';

/**
 * Limits the time of an operation, including its fraud-prevention token, token refresh and retry. Otherwise a server
 * that never answers would block the waiting screen, and every later attempt.
 */
export const timeLimitLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    timeout({
      each: buildSettings.requestLimit,
      with: () => throwError(() => new Error('No answer in time')),
    }),
  ),
);
