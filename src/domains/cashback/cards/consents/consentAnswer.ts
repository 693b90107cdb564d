import { captureException } from '@/core/crash';
import { confirmed } from '@/core/graphql/changes';
import { client } from '@/core/graphql/client';
import type { CbcConsentStatus } from '@/core/graphql/schema.generated';
import { defineAction } from '@/components/actions';
import {
  GetCbcConsentSessionDocument,
  ListCbcActiveConsentDocument,
  SubmitCbcConsentDocument,
} from './consents.generated';

type Answer = {
  sessionId: string;
  /** The service that asks for the consent. */
  tppName: string;
  status: CbcConsentStatus;
  /** The customer hasn't answered in time. */
  isTimeUp: boolean;
};

const failures = { AUTHORISED: 'Unable to accept consent', DENIED: 'Unable to deny consent' };

/** Answers a service that asks to read the account. Its subject is the session's id. */
export const consentAnswer = defineAction({
  async send({ status, sessionId }: Answer) {
    const variables = { status, sessionID: sessionId };
    const { data } = await client.mutate({ mutation: SubmitCbcConsentDocument, variables });
    confirmed(data?.submitConsent, failures[status]);
    return {};
  },
  /** The session is gone once it is answered. The list of consents tells which answer that was. */
  async check({ status, sessionId, tppName }) {
    const [session, list] = await Promise.all([
      client.query({
        query: GetCbcConsentSessionDocument,
        variables: { sessionID: sessionId },
        fetchPolicy: 'no-cache',
      }),
      client.query({ query: ListCbcActiveConsentDocument, fetchPolicy: 'no-cache' }),
    ]);
    if (!session.data || session.data.consentSession || !list.data) return undefined;
    const isGranted = list.data.consents?.some((consent) => consent.tppName === tppName) ?? false;
    return isGranted === (status === 'AUTHORISED') ? {} : undefined;
  },
  onFailed(error, { sessionId, isTimeUp }) {
    if (isTimeUp) return;
    const extra = { openBankingConsentSessionId: sessionId };
    captureException(error, { tags: { namespace: 'cashback' }, contexts: { extra } });
  },
});
