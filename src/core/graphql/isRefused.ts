import { CombinedGraphQLErrors } from '@apollo/client';
import { EmptyAnswerError } from './links/httpLink';

/** A response without an error that says no, such as `{ revokeConsent: false }`. */
export class Refusal extends Error {}

/** Whether the API responded that it didn't do what was asked. After any other error the outcome is unknown. */
export const isRefused = (error: unknown) =>
  CombinedGraphQLErrors.is(error) || error instanceof EmptyAnswerError || error instanceof Refusal;
