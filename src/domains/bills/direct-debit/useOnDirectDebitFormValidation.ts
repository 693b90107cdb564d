/*
 * Sends the entered details to the bank check and opens the next step meanwhile. `check` turns a
 * failed request into an ordinary result, so its promise can be left unawaited.
 */
import { client } from '@/core/graphql/client';
import type { DirectDebitInput } from '@/core/graphql/schema.generated';
import { useNavigate } from '@/components/hooks';
import { DirectDebitRoutes } from '../routeNames';
import {
  useTrackDirectDebitAccountValidationChecksCompleted,
  useTrackDirectDebitInitialDetailsSubmitted,
} from '../analytics';
import { ValidateDirectDebitDocument } from './directDebit.generated';

/** Reported if the bank check fails, or gives no reason. */
export const UNKNOWN_ERROR = 'VALIDATE_DIRECT_DEBIT_RESULT_UNKNOWN_ERROR';

/** Opens the next step at once. The result of the bank check only goes to analytics. */
export function useOnDirectDebitFormValidation() {
  const navigate = useNavigate();
  const trackChecksCompleted = useTrackDirectDebitAccountValidationChecksCompleted();
  const trackDetailsSubmitted = useTrackDirectDebitInitialDetailsSubmitted();

  const check = async (input: DirectDebitInput) => {
    // Goes to the network even for details that were checked before, so each submit gets a fresh
    // result.
    const answer = await client
      .query({ query: ValidateDirectDebitDocument, variables: { input }, fetchPolicy: 'network-only' })
      .then(
        ({ data }) => data?.validateDirectDebit,
        () => undefined,
      );
    const isValid = Boolean(answer?.valid);
    // An answer of false with a null reason is reported as `UNKNOWN_ERROR`, a valid one with an
    // empty reason.
    trackChecksCompleted({
      is_valid: isValid,
      failure_reason: isValid ? '' : answer?.reason || UNKNOWN_ERROR,
    });
    // Sent once the check has ended, either way, and not at the moment of submitting.
    trackDetailsSubmitted();
  };

  return (directDebit: DirectDebitInput) => {
    void check(directDebit);
    navigate(DirectDebitRoutes.LegalAgreements, { directDebit });
  };
}
