import { captureException } from '@/core/crash';
import { confirmed } from '@/core/graphql/changes';
import { client } from '@/core/graphql/client';
import type { CbcConsentStatus } from '@/core/graphql/schema.generated';
import { now } from '@/core/platform/clock';
import { defineAction, tellOutcome } from '@/components/actions';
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

/** Milliseconds in which a session is answered. */
const SESSION_TIME = 10 * 60_000;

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
    const consents = list.data?.consents;
    if (!session.data || session.data.consentSession || !consents) return undefined;
    // The service may also have an older consent.
    const isGranted = consents.some(
      (consent) => consent.tppName === tppName && now() - Date.parse(consent.accessGrantedAt) < SESSION_TIME,
    );
    return isGranted === (status === 'AUTHORISED') ? {} : undefined;
  },
  onUntold: (outcome) => outcome.input.isTimeUp || tellOutcome('your answer was saved')(outcome),
  onFailed(error, { sessionId, isTimeUp }) {
    if (isTimeUp) return;
    const extra = { openBankingConsentSessionId: sessionId };
    captureException(error, { tags: { namespace: 'cashback' }, contexts: { extra } });
  },
});
