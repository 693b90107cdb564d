import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { captureException } from '@/core/crash';
import { usePromiseState } from '@/components/hooks';
import {
  useCbcEnrollForInAppChallengesMutation,
  type GetCbcAccountForWalletDetailsQuery,
} from './details.generated';

/** Lets the customer approve online payments in the app. If that fails, the next visit tries again. */
export function useEnrolment(
  account: GetCbcAccountForWalletDetailsQuery['account'] | undefined,
  walletId: string,
) {
  const [send] = useCbcEnrollForInAppChallengesMutation({ context: { withCastleToken: true } });
  const [enrol] = usePromiseState(() =>
    send().catch((error) =>
      captureException(error, { tags: { namespace: 'cashback' }, contexts: { extra: { walletId } } }),
    ),
  );
  const enrolNow = useEffectEvent(() => void enrol());
  const isFocused = useIsFocused();
  useEffect(() => {
    // An account that doesn't say is no reason.
    if (isFocused && account?.isEnrolledForInAppChallenges === false) enrolNow();
  }, [isFocused, account]);
}
