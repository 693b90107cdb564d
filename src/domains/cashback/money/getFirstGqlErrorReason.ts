import { CombinedGraphQLErrors } from '@apollo/client';

/** Why the API has refused to move money, as far as it says so. */
export function getFirstGqlErrorReason(error: unknown) {
  if (!CombinedGraphQLErrors.is(error)) return undefined;
  const reasons = error.errors.map(({ extensions }) => extensions?.reason);
  return reasons.find((reason): reason is string => typeof reason === 'string' && reason !== '');
}
