import { useState } from 'react';
import { captureException } from '@/core/crash';
import { client } from '@/core/graphql/client';
import { isRefused } from '@/core/graphql/isRefused';
import { useNavigation, useRouteParams } from '@/core/navigation';
import { useLeadOn, usePromiseState } from '@/components/hooks';
import { CardsRoutes } from '../routeNames';
import { ErrorType } from './ConsentError';
import { ListCbcActiveConsentDocument, RevokeCbcConsentDocument } from './consents.generated';
import { useActiveConsents } from './useActiveConsents';
import { useConsentsOffered } from './useConsentsOffered';

/**
 * Revokes a consent. Resolves to the error, if there was one. If the response was lost, it checks whether the consent
 * is still active.
 */
async function askToRevoke(id: string) {
  try {
    const { data } = await client.mutate({ mutation: RevokeCbcConsentDocument, variables: { id } });
    return data?.revokeConsent === true ? undefined : new Error('Unable to revoke consent');
  } catch (error) {
    if (isRefused(error)) return error;
    const { data } = await client
      .query({ query: ListCbcActiveConsentDocument, fetchPolicy: 'no-cache' })
      .catch(() => ({ data: undefined }));
    const isRevoked = data && !data.consents?.some((consent) => consent.id === id);
    return isRevoked ? undefined : error;
  }
}

export function useRevokeConsent() {
  const { id, walletId } = useRouteParams(CardsRoutes.OpenBankingRevokeConsent);
  const { navigate, popTo } = useNavigation();
  const isOffered = useConsentsOffered();
  const response = useActiveConsents(walletId, isOffered);
  const [hasFailed, setFailed] = useState(false);
  const leadOn = useLeadOn();

  const [revoke, isRevoking] = usePromiseState(async () => {
    const error = await askToRevoke(id);
    if (error) {
      const extra = { openBankingConsentId: id };
      captureException(error, { tags: { namespace: 'cashback' }, contexts: { extra } });
      setFailed(true);
    }
    leadOn(() => {
      if (error) {
        navigate(CardsRoutes.OpenBankingConsentError, { type: ErrorType.UNABLE_TO_REVOKE, walletId });
      } else popTo(CardsRoutes.OpenBankingConsents, { walletId });
    });
  });

  return {
    isOffered,
    response,
    consent: response.data?.consents?.find((one) => one.id === id),
    revoke: () => void revoke(),
    isRevoking,
    hasFailed,
  };
}
