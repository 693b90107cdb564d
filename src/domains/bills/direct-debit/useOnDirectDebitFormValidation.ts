import type { DirectDebitInput } from '@/core/graphql/schema.generated';
import { useNavigate } from '@/components/hooks';
import { DashboardRoutes } from '@/domains/dashboard/routeNames';
import {
  useTrackDirectDebitAccountValidationChecksCompleted,
  useTrackDirectDebitInitialDetailsSubmitted,
} from '../analytics';
import { useValidateDirectDebitLazyQuery } from './directDebit.generated';

/** The reason where the check gives none, or fails. The API has others of its own. */
export const UNKNOWN_ERROR = 'VALIDATE_DIRECT_DEBIT_RESULT_UNKNOWN_ERROR';

/** Goes on with the details at once. What the bank thinks of them is for the analysts only. */
export function useOnDirectDebitFormValidation() {
  const navigate = useNavigate();
  const [validate] = useValidateDirectDebitLazyQuery({ fetchPolicy: 'network-only' });
  const trackChecksCompleted = useTrackDirectDebitAccountValidationChecksCompleted();
  const trackDetailsSubmitted = useTrackDirectDebitInitialDetailsSubmitted();

  const check = async (input: DirectDebitInput) => {
    const answer = await validate({ variables: { input } })
      // The customer may have left by then.
      .retain()
      .then(
        ({ data }) => data?.validateDirectDebit,
        () => undefined,
      );
    const isValid = Boolean(answer?.valid);
    trackChecksCompleted({
      is_valid: isValid,
      failure_reason: isValid ? '' : answer?.reason || UNKNOWN_ERROR,
    });
    trackDetailsSubmitted();
  };

  return (directDebit: DirectDebitInput) => {
    void check(directDebit);
    navigate(DashboardRoutes.DirectDebitLegalAgreements, { directDebit });
  };
}
