import { CombinedGraphQLErrors } from '@apollo/client';

/** The first `reason` in the API's errors, such as PAYMENT_REFUSED. */
export function getFirstGqlErrorReason(error: unknown) {
  if (!CombinedGraphQLErrors.is(error)) return undefined;
  const reasons = error.errors.map(({ extensions }) => extensions?.reason);
  return reasons.find((reason): reason is string => typeof reason === 'string' && reason !== '');
}
