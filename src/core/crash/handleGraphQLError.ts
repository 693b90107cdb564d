/*
 * Turns the unexpected errors of a GraphQL response into crash reports. Errors that match the
 * filters of sentryConfig are skipped. For the others, variables and response data are reduced to
 * the names of their types, and entries that the server quotes in messages or extensions are
 * blanked.
 */
import { captureException } from '@/core/platform/crash-reporter';
import { maskValues, withoutEntries } from './privacy';
import { sentryConfig } from './sentryConfig';

type GraphQLError = { message: string; extensions?: Record<string, unknown> };
type Response = { data?: unknown } | undefined;
type Operation = {
  operationName?: string;
  variables: Record<string, unknown>;
  query: { loc?: { source: { body: string } } };
  getContext(): { headers?: Record<string, string> };
};

/** Headers that identify the customer or the phone. */
const SECRET_HEADERS = ['authorization', 'castle-token'];

const { errorMessages, errorCodes } = sentryConfig.outboundFilter.gql;

/**
 * Looks under the operation's name and under "global". A message matches if it contains a filter's
 * text, but a code must be equal: "There is no postal address for account 1" is expected in
 * SetupDirectDebit and reported elsewhere.
 */
const isExpected = ({ message, extensions }: GraphQLError, operationName: string) =>
  [operationName, 'global'].some(
    (key) =>
      errorMessages[key]?.some((text) => message.includes(text)) ||
      errorCodes[key]?.some((code) => code === extensions?.code),
  );

/** Reports each unexpected error of a response. The caller still gets the response. */
export function handleGraphQLError(
  errors: readonly GraphQLError[],
  response: Response,
  operation: Operation,
) {
  const { operationName = 'anonymous', variables, query } = operation;
  const requestHeaders = Object.entries(operation.getContext().headers ?? {}).filter(
    ([name]) => !SECRET_HEADERS.includes(name),
  );
  for (const error of errors) {
    if (isExpected(error, operationName)) continue;
    const message = withoutEntries(error.message, variables);
    const report = new Error(`GQL - ${operationName} - ${message}`);
    report.name = message;
    captureException(report, {
      contexts: {
        operation: {
          variables: JSON.stringify(maskValues(variables)),
          requestHeaders: Object.fromEntries(requestHeaders),
        },
        response: {
          data: JSON.stringify(maskValues(response?.data ?? [])),
          extensions: withoutEntries(JSON.stringify(error.extensions ?? {}), variables),
        },
      },
      extra: { query: query.loc?.source.body },
      tags: { graphqlOperation: operationName },
      fingerprint: [operationName, message],
    });
  }
}
