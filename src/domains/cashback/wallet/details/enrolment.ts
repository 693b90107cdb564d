import { captureException } from '@/core/crash';
import { confirmed } from '@/core/graphql/changes';
import { client } from '@/core/graphql/client';
import { defineAction } from '@/components/actions';
import { CbcEnrollForInAppChallengesDocument } from './walletDetails.generated';

/** Enrols the customer for approving online payments in the app. Its subject is always "customer". */
export const enrolment = defineAction<{ walletId: string }, unknown>({
  async send() {
    const context = { withCastleToken: true };
    const { data } = await client.mutate({ mutation: CbcEnrollForInAppChallengesDocument, context });
    return confirmed(data?.cbcEnrollForInAppChallenges);
  },
  // It is sent in the background, and again at the next visit.
  onUntold() {},
  onFailed: (error, { walletId }) =>
    void captureException(error, { tags: { namespace: 'cashback' }, contexts: { extra: { walletId } } }),
});
