import { useRefreshOnFocus } from '@/components/hooks';
import { useNavigation } from '@/core/navigation';
import { store } from '@/core/state/store';
import { useQueryFailure } from '../../shared/useQueryFailure';
import { CardsRoutes } from '../routeNames';
import { ErrorType } from './ConsentError';
import { consentRevocation } from './consentRevocation';
import { useListCbcActiveConsentQuery } from './consents.generated';

/** The API may still list a consent for a while after it was revoked. */
const isRevoked = ({ id }: { id: string }) => store.get(consentRevocation.stateOf(id)).status === 'done';

/** The services that may read the customer's account now. */
export function useActiveConsents(walletId: string, isOffered: boolean) {
  const { navigate } = useNavigation();
  const response = useListCbcActiveConsentQuery({ fetchPolicy: 'network-only', skip: !isOffered });
  useRefreshOnFocus(response);
  useQueryFailure(response, {
    extra: {},
    tell: () => navigate(CardsRoutes.OpenBankingConsentError, { type: ErrorType.UNABLE_TO_LOAD, walletId }),
  });
  return { response, consents: (response.data?.consents ?? []).filter((consent) => !isRevoked(consent)) };
}
