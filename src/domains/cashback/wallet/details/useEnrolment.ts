import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useJustSaved } from '@/components/actions';
import type { GetCbcAccountForWalletDetailsQuery } from './walletDetails.generated';
import { enrolment } from './enrolment';

/** Enrols the customer for approving online payments in the app. A failed enrolment is retried at the next visit. */
export function useEnrolment(
  account: GetCbcAccountForWalletDetailsQuery['account'] | undefined,
  walletId: string,
) {
  const isFocused = useIsFocused();
  const hasJustEnrolled =
    useJustSaved(enrolment, 'customer', () => account?.isEnrolledForInAppChallenges === true) !== undefined;
  useEffect(() => {
    // A missing value is no reason to enrol.
    if (isFocused && account?.isEnrolledForInAppChallenges === false && !hasJustEnrolled) {
      void enrolment.run('customer', { walletId });
    }
  }, [isFocused, account, hasJustEnrolled, walletId]);
}
