/*
 * Loads the consent session named by the route and sends the customer's answer to it. The answer
 * runs as one action per session id, and its state drives both the button labels and what follows.
 * A finished answer leads to the dashboard, a refused one to the error screen unless the time was
 * up, and one with an unknown outcome only brings a notice.
 */
import type { CbcConsentStatus } from '@/core/graphql/schema.generated';
import { useNavigation, useRouteParams } from '@/core/navigation';
import { sayUnconfirmed, useAction } from '@/components/actions';
import { useQueryFailure } from '../../shared/useQueryFailure';
import { WalletRoutes } from '../../wallet/routeNames';
import { CardsRoutes } from '../routeNames';
import { consentAnswer } from './consentAnswer';
import { ErrorType } from './ConsentError';
import { useGetCbcConsentSessionQuery } from './consents.generated';
import { useConsentsOffered } from './useConsentsOffered';

/** A service's request to read the account, and the customer's answer. */
export function useConsentSession() {
  const { sessionId } = useRouteParams(CardsRoutes.OpenBankingAcceptConsent);
  const { navigate } = useNavigation();
  const isOffered = useConsentsOffered();
  const response = useGetCbcConsentSessionQuery({
    variables: { sessionID: sessionId },
    fetchPolicy: 'network-only',
    skip: !isOffered,
  });
  // Shared by a failed query and a refused answer, so that both end on the same error screen.
  const openFailure = () =>
    navigate(CardsRoutes.OpenBankingConsentError, { type: ErrorType.UNABLE_TO_ACCEPT });
  useQueryFailure(response, { extra: { openBankingConsentSessionId: sessionId }, tell: openFailure });

  const leave = () => navigate(WalletRoutes.Dashboard);
  const { state, isRunning, run } = useAction(consentAnswer, sessionId, {
    onDone: leave,
    // When the time is up, the service may already have closed the session and refuse the denial. That is no error.
    onFailed(_, { isTimeUp }, status) {
      if (isTimeUp) leave();
      else if (status === 'refused') openFailure();
      else void sayUnconfirmed('your answer was saved');
    },
  });
  const tppName = response.data?.consentSession?.tppName ?? '';

  return {
    isOffered,
    response,
    leave,
    // `isTimeUp` travels in the action's input, so that `onFailed` can tell an expiry from a
    // press. A call without it counts as a press.
    submit: (status: CbcConsentStatus, isTimeUp = false) => run({ sessionId, tppName, status, isTimeUp }),
    isSubmitting: isRunning,
    /** The label of an answer's button. */
    labelOf(status: CbcConsentStatus, label: string) {
      // The state remembers which answer was sent, so only that answer's button changes its label.
      if (state.status === 'idle' || state.input.status !== status) return label;
      if (isRunning) return 'Submitting consent...';
      return state.status === 'refused' ? 'Submission failed... try again' : label;
    },
  };
}
