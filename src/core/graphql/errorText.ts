import { CombinedGraphQLErrors } from '@apollo/client/errors';

/** Whether one of the API's errors contains this text. */
export const hasErrorText = (error: unknown, text: string) =>
  CombinedGraphQLErrors.is(error) && error.errors.some(({ message }) => message.includes(text));
