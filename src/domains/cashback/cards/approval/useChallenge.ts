import { hasErrorText } from '@/core/graphql/errorText';
import { useNavigation } from '@/core/navigation';
import { now } from '@/core/platform/clock';
import { useRefreshOnFocus } from '@/components/hooks';
import { useQueryFailure } from '../../shared/useQueryFailure';
import { CardsRoutes } from '../routeNames';
import { useGetChallengeQuery, type GetChallengeQuery } from './challenge.generated';
import { ErrorType } from './errorDetails';

export type Challenge = NonNullable<GetChallengeQuery['challenge']>;

/** The API's error for a payment that no longer needs an approval. */
export const hasNotFoundError = (error: unknown) => hasErrorText(error, 'Not Found');

export const secondsUntil = (expiresAt: string) => (Date.parse(expiresAt) - now()) / 1000;

/** Loads an online payment that may need the customer's approval. */
export function useChallenge(challengeToken: string, walletId: string) {
  const { navigate } = useNavigation();
  const response = useGetChallengeQuery({
    variables: { token: challengeToken },
    context: { withCastleToken: true },
    fetchPolicy: 'network-only',
  });
  // The payment may have been settled elsewhere since the last visit.
  useRefreshOnFocus(response);
  const { data, error } = response;
  const isSettled = hasNotFoundError(error) || (data !== undefined && !data.challenge?.token);
  // A settled payment is no failed query.
  useQueryFailure(
    { ...response, data: isSettled ? {} : data },
    {
      extra: { walletId },
      tell: () =>
        navigate(CardsRoutes.AuthorisePaymentError, {
          type: ErrorType.UNABLE_TO_PROCESS_TRANSACTION,
          walletId,
        }),
    },
  );
  return { response, challenge: isSettled ? undefined : data?.challenge, isSettled };
}
