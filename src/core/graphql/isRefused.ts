import { CombinedGraphQLErrors } from '@apollo/client';
import { EmptyAnswerError } from './links/httpLink';

/**
 * Whether the API itself said no. After any other failure an answer is missing, so that nobody knows whether it did what
 * it was asked.
 */
export const isRefused = (error: unknown) =>
  CombinedGraphQLErrors.is(error) || error instanceof EmptyAnswerError;
