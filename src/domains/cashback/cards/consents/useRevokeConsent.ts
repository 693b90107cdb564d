/*
 * Finds the consent named by the route among the active ones and revokes it. Success returns to
 * the list of consents, and a failure leads to the error screen, unless the outcome is unknown,
 * which only brings a notice.
 */
import { useNavigation, useRouteParams } from '@/core/navigation';
import { sayUnconfirmed, useAction } from '@/components/actions';
import { CardsRoutes } from '../routeNames';
import { ErrorType } from './ConsentError';
import { consentRevocation } from './consentRevocation';
import { useActiveConsents } from './useActiveConsents';
import { useConsentsOffered } from './useConsentsOffered';

export function useRevokeConsent() {
  const { id, walletId } = useRouteParams(CardsRoutes.OpenBankingRevokeConsent);
  const { navigate, popTo } = useNavigation();
  const isOffered = useConsentsOffered();
  const { response, consents } = useActiveConsents(walletId, isOffered);
  const { state, isRunning, run } = useAction(consentRevocation, id, {
    onDone: () => popTo(CardsRoutes.OpenBankingConsents, { walletId }),
    onFailed(_error, _consent, status) {
      if (status === 'unconfirmed') void sayUnconfirmed('the access was revoked');
      else navigate(CardsRoutes.OpenBankingConsentError, { type: ErrorType.UNABLE_TO_REVOKE, walletId });
    },
  });
  // The consent leaves the list before this screen closes.
  const sent = state.status !== 'idle' && (isRunning || state.isNews) ? state.input : undefined;
  // The list comes first. Once the revoked consent is filtered out of it, the action's own input
  // stands in, which is why `revoke` sends the name along with the id.
  const consent = consents.find((one) => one.id === id) ?? sent;

  return {
    isOffered,
    response,
    consent,
    // Does nothing while no consent is found, for example before the list has loaded.
    revoke: () => consent && run({ id, tppName: consent.tppName }),
    isRevoking: isRunning,
    hasFailed: state.status === 'refused',
  };
}
