import { useLazyQuery } from '@apollo/client/react';
import { useEffect, useState } from 'react';
import { client } from '@/core/graphql/client';
import { useRouteParams } from '@/core/navigation';
import { useCloseWhen } from '@/components/hooks';
import { AccountProcessing } from './AccountProcessing';
import { GetAccountDetailsDocument } from './getAccountDetails.generated';
import { hasAccountProcessing } from './hasAccountProcessing';
import { AccountRoutes } from './routeNames';

/**
 * Stays open until a response contains the account. Links can open this screen at any time, so it first checks
 * whether the account is still being set up.
 */
export function AccountProcessingScreen() {
  const { isProcessing } = useRouteParams(AccountRoutes.Processing);
  const [fetchAccount, { called, data, error, loading }] = useLazyQuery(GetAccountDetailsDocument, {
    client,
    fetchPolicy: 'network-only',
    errorPolicy: 'none',
    notifyOnNetworkStatusChange: true,
  });
  // Once the API has said that the account is being set up, a failed request doesn't change that.
  const [isKnown, setKnown] = useState(isProcessing === true);
  if (!isKnown && hasAccountProcessing(error)) setKnown(true);

  useEffect(() => {
    if (!called && !isKnown) void fetchAccount();
  }, [called, isKnown, fetchAccount]);

  useCloseWhen(called && !loading && (data !== undefined || !isKnown));
  return <AccountProcessing isLoading={loading || !isKnown} onRefetch={() => void fetchAccount()} />;
}
