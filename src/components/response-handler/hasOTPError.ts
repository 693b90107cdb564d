import { CombinedGraphQLErrors } from '@apollo/client/errors';

/** The API says so in place of an answer until the customer has entered a one-time code. */
export const hasOTPError = (error: unknown) =>
  CombinedGraphQLErrors.is(error) && error.errors.some(({ message }) => message.includes('SCA is required'));
