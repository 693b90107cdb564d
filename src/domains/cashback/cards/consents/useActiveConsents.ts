import { useRefreshOnFocus } from '@/components/hooks';
import { useNavigation } from '@/core/navigation';
import { useQueryFailure } from '../../shared/useQueryFailure';
import { CardsRoutes } from '../routeNames';
import { ErrorType } from './ConsentError';
import { useListCbcActiveConsentQuery } from './consents.generated';

/** The services that may read the customer's account now. */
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
