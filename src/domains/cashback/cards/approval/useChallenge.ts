import { useEffect, useEffectEvent, useRef } from 'react';
import { captureException } from '@/app/crash';
import { hasErrorText } from '@/app/graphql/errorText';
import { useNavigation } from '@/app/navigation';
import { now } from '@/app/platform/background-timer';
import { CashbackRoutes } from '../../routeNames';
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
  const { data, error } = response;
  const isSettled = hasNotFoundError(error) || (data !== undefined && !data.challenge?.token);
  const failure = !isSettled && !data && error;

  // Once: whoever has put it away finds the screen's own "Try again", which may fail too.
  const isTold = useRef(false);
  const tell = useEffectEvent((reason: unknown) => {
    captureException(reason, { tags: { namespace: 'cashback' }, contexts: { extra: { walletId } } });
    if (isTold.current) return;
    isTold.current = true;
    navigate(CashbackRoutes.AuthorisePaymentError, {
      type: ErrorType.UNABLE_TO_PROCESS_TRANSACTION,
      walletId,
    });
  });
  useEffect(() => {
    if (failure) tell(failure);
  }, [failure]);

  return { response, challenge: isSettled ? undefined : data?.challenge, isSettled };
}
