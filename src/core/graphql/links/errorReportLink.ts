/*
 * Passes the API's errors to the crash module with their result and operation. Other errors, such
 * as a failed connection, aren't reported here.
 */
import { CombinedGraphQLErrors } from '@apollo/client';
import { ErrorLink } from '@apollo/client/link/error';
import { handleGraphQLError } from '@/core/crash';

export const errorReportLink = new ErrorLink(({ error, result, operation }) => {
  if (CombinedGraphQLErrors.is(error)) handleGraphQLError(error.errors, result, operation);
});
