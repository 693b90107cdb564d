import { useRefreshOnFocus } from '@/components/hooks';
import { useNavigation } from '@/core/navigation';
import { CardsRoutes } from '../routeNames';
import { useQueryFailure } from '../../shared/useQueryFailure';
import { useListCbcActiveConsentQuery } from './consents.generated';
import { ErrorType } from './ConsentError';

/** Who may read the customer's account now. */
export function useActiveConsents(walletId: string, isOffered: boolean) {
  const { navigate } = useNavigation();
  const response = useListCbcActiveConsentQuery({ fetchPolicy: 'network-only', skip: !isOffered });
  useRefreshOnFocus(response);
  useQueryFailure(response, {
    extra: {},
    tell: () => navigate(CardsRoutes.OpenBankingConsentError, { type: ErrorType.UNABLE_TO_LOAD, walletId }),
  });
  return response;
}
