import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { captureException } from '@/core/crash';
import { usePromiseState } from '@/components/hooks';
import {
  useCbcEnrollForInAppChallengesMutation,
  type GetCbcAccountForWalletDetailsQuery,
} from './details.generated';

/** Enrols the customer for approving online payments in the app. A failed enrolment is retried at the next visit. */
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
    // A missing value is no reason to enrol.
    if (isFocused && account?.isEnrolledForInAppChallenges === false) enrolNow();
  }, [isFocused, account]);
}
