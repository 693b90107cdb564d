import { hasErrorText } from '@/core/graphql/errorText';
import { useNavigation } from '@/core/navigation';
import { now } from '@/core/platform/background-timer';
import { useRefreshOnFocus } from '@/components/hooks';
import { useQueryFailure } from '../../shared/useQueryFailure';
import { CardsRoutes } from '../routeNames';
import { useGetChallengeQuery, type GetChallengeQuery } from './challenge.generated';
import { ErrorType } from './errorDetails';

export type Challenge = NonNullable<GetChallengeQuery['challenge']>;

/** So the API says that a payment doesn't wait for anybody any more. */
export const hasNotFoundError = (error: unknown) => hasErrorText(error, 'Not Found');

export const secondsUntil = (expiresAt: string) => (Date.parse(expiresAt) - now()) / 1000;

/** An online payment that may still wait for its approval. */
export function useChallenge(challengeToken: string, walletId: string) {
  const { navigate } = useNavigation();
  const response = useGetChallengeQuery({
    variables: { token: challengeToken },
    context: { withCastleToken: true },
    fetchPolicy: 'network-only',
  });
  // It may have been settled elsewhere since the customer was here.
  useRefreshOnFocus(response);
  const { data, error } = response;
  const isSettled = hasNotFoundError(error) || (data !== undefined && !data.challenge?.token);
  // That a payment is settled is an answer too.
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
