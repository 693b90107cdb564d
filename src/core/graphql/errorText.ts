import { CombinedGraphQLErrors } from '@apollo/client/errors';

/** Whether the API has said this in place of an answer. */
export const hasErrorText = (error: unknown, text: string) =>
  CombinedGraphQLErrors.is(error) && error.errors.some(({ message }) => message.includes(text));
