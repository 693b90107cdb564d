import { CombinedGraphQLErrors } from '@apollo/client/errors';

/** The API says so in place of an answer while the supplier still sets the account up. */
export const hasAccountProcessing = (error: unknown) =>
  CombinedGraphQLErrors.is(error) &&
  error.errors.some(({ message }) => message.includes('AccountProcessing'));
