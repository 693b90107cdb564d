import { defineAction } from '@/core/actions';
import { captureException } from '@/core/crash';
import { client } from '@/core/graphql/client';
import { CbcEnrollForInAppChallengesDocument } from './walletDetails.generated';

/** Enrols the customer for approving online payments in the app. Its subject is always "customer". */
export const enrolment = defineAction<{ walletId: string }, unknown>({
  send: () =>
    client.mutate({ mutation: CbcEnrollForInAppChallengesDocument, context: { withCastleToken: true } }),
  onFailed: (error, { walletId }) =>
    void captureException(error, { tags: { namespace: 'cashback' }, contexts: { extra: { walletId } } }),
});
