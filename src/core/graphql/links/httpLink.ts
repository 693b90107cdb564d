import { ApolloLink, CombinedGraphQLErrors, ServerError } from '@apollo/client';
import { BaseHttpLink } from '@apollo/client/link/http';
import { catchError, map, of, throwError } from 'rxjs';
import { buildSettings } from '@/core/buildSettings';
import { withoutEntries } from '@/core/crash/privacy';
import { setClock, uptime } from '@/core/platform/clock';

const send = new BaseHttpLink({
  uri: ({ operationName }) =>
    operationName ? `${buildSettings.graphqlUrl}?operationName=${operationName}` : buildSettings.graphqlUrl,
  // Otherwise the client looks through the document for variables that it doesn't use. No request has any.
  includeUnusedVariables: true,
  async fetch(...request) {
    const sentAt = uptime();
    const response = await fetch(...request);
    setClock(response.headers.get('date'), sentAt);
    return response;
  },
});

/** The GraphQL result in a response with a failed HTTP status, if it has one. Its errors get the status. */
function resultIn(error: unknown): ApolloLink.Result | undefined {
  if (!ServerError.is(error)) return undefined;
  const addStatus = (one: { extensions?: object }) => ({
    ...one,
    extensions: { ...one.extensions, httpStatus: error.statusCode },
  });
  try {
    const body = JSON.parse(error.bodyText);
    return Array.isArray(body?.errors) ? { ...body, errors: body.errors.map(addStatus) } : undefined;
  } catch {
    return undefined;
  }
}

/**
 * The messages of the API's errors without the customer's entries, which they may quote. Only these get into the error
 * that callers catch, report and log. Its `errors` have the full ones.
 */
const messages = new WeakMap<object, string>();
CombinedGraphQLErrors.formatMessage = (errors) => errors.map((error) => messages.get(error)).join('\n');

export const httpLink = new ApolloLink((operation, forward) =>
  send.request(operation, forward).pipe(
    catchError((error) => {
      const result = resultIn(error);
      return result ? of(result) : throwError(() => error);
    }),
    map((result) => {
      // Otherwise a payment that was never made would look like a successful one.
      if (!result.data && !result.errors?.length) throw new Error('The answer has neither data nor errors');
      for (const error of result.errors ?? []) {
        messages.set(error, withoutEntries(error.message, operation.variables));
      }
      return result;
    }),
  ),
);
