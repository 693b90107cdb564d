/*
 * Runs the retailers query and leaves its failures to `useQueryFailure`, which opens the error
 * screen once for a wallet, however often the query is repeated; the caller still gets the whole
 * query result.
 */
import { useNavigation } from '@/core/navigation';
import { useQueryFailure } from '../../shared/useQueryFailure';
import { RewardsRoutes } from '../routeNames';
import { ErrorType } from './RetailerError';
import { useGetRetailersQuery } from './retailers.generated';

/** All retail partners. A failure opens the error screen. */
export function useRetailers(walletId: string) {
  const { navigate } = useNavigation();
  const result = useGetRetailersQuery({ context: { withCastleToken: true } });
  useQueryFailure(result, {
    extra: { walletId },
    tell: () => navigate(RewardsRoutes.RetailerError, { type: ErrorType.UNABLE_TO_LOAD_RETAILERS, walletId }),
  });
  return result;
}
