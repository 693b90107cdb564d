import { CombinedGraphQLErrors } from '@apollo/client';
import { EmptyAnswerError } from './links/httpLink';

/** A response without an error that says no, such as `{ revokeConsent: false }`. */
export class Refusal extends Error {}

/**
 * A response that doesn't tell the outcome, such as the end of a bank's page with an error. A retry is then another
 * request, since the server would answer the same one in the same way.
 */
export class Unclear extends Error {}

/** Whether the API responded that it didn't do what was asked. After any other error the outcome is unknown. */
export const isRefused = (error: unknown) =>
  CombinedGraphQLErrors.is(error) || error instanceof EmptyAnswerError || error instanceof Refusal;
