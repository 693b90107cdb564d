import { useState } from 'react';
import { captureException } from '@/core/crash';
import { client } from '@/core/graphql/client';
import { isRefused } from '@/core/graphql/isRefused';
import type { CbcConsentStatus } from '@/core/graphql/schema.generated';
import { useNavigation, useRouteParams } from '@/core/navigation';
import { useLeadOn, usePromiseState } from '@/components/hooks';
import { useQueryFailure } from '../../shared/useQueryFailure';
import { WalletRoutes } from '../../wallet/routeNames';
import { CardsRoutes } from '../routeNames';
import { ErrorType } from './ConsentError';
import {
  GetCbcConsentSessionDocument,
  SubmitCbcConsentDocument,
  useGetCbcConsentSessionQuery,
} from './consents.generated';
import { useConsentsOffered } from './useConsentsOffered';

const failures = { AUTHORISED: 'Unable to accept consent', DENIED: 'Unable to deny consent' };

/**
 * Sends the decision. Resolves to the error, if there was one. If the response was lost, it checks the session, which
 * is gone once the service has a decision.
 */
async function submitConsent(status: CbcConsentStatus, sessionID: string) {
  try {
    const variables = { status, sessionID };
    const { data } = await client.mutate({ mutation: SubmitCbcConsentDocument, variables });
    return data?.submitConsent === true ? undefined : new Error(failures[status]);
  } catch (error) {
    if (isRefused(error)) return error;
    const { data } = await client
      .query({ query: GetCbcConsentSessionDocument, variables: { sessionID }, fetchPolicy: 'no-cache' })
      .catch(() => ({ data: undefined }));
    return data && !data.consentSession ? undefined : error;
  }
}

/** A service's request to read the account, and the customer's decision. */
export function useConsentSession() {
  const { sessionId } = useRouteParams(CardsRoutes.OpenBankingAcceptConsent);
  const { navigate } = useNavigation();
  const isOffered = useConsentsOffered();
  const response = useGetCbcConsentSessionQuery({
    variables: { sessionID: sessionId },
    fetchPolicy: 'network-only',
    skip: !isOffered,
  });
  const extra = { openBankingConsentSessionId: sessionId };
  const openFailure = () =>
    navigate(CardsRoutes.OpenBankingConsentError, { type: ErrorType.UNABLE_TO_ACCEPT });
  useQueryFailure(response, { extra, tell: openFailure });

  const [decision, setDecision] = useState<CbcConsentStatus>();
  const [hasFailed, setFailed] = useState(false);
  const leadOn = useLeadOn();
  const leave = () => navigate(WalletRoutes.Dashboard);

  // While one decision is being sent, further ones are ignored.
  const [submit, isSubmitting] = usePromiseState(async (status: CbcConsentStatus, isTimeUp = false) => {
    setDecision(status);
    const failure = await submitConsent(status, sessionId);
    // When the time is up, the service may already have closed the session and refuse the denial. That is no error.
    const error = isTimeUp ? undefined : failure;
    setFailed(error !== undefined);
    if (error) captureException(error, { tags: { namespace: 'cashback' }, contexts: { extra } });
    leadOn(error ? openFailure : leave);
  });

  return {
    isOffered,
    response,
    leave,
    submit: (status: CbcConsentStatus, isTimeUp?: boolean) => void submit(status, isTimeUp),
    isSubmitting,
    /** The label of a decision's button. */
    labelOf(status: CbcConsentStatus, label: string) {
      if (decision !== status) return label;
      if (isSubmitting) return 'Submitting consent...';
      return hasFailed ? 'Submission failed... try again' : label;
    },
  };
}
