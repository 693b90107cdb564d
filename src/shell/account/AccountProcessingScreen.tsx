import { useEffect, useState } from 'react';
import { useRouteParams } from '@/core/navigation';
import { useCloseWhen } from '@/components/hooks';
import { AccountProcessing } from './AccountProcessing';
import { useGetAccountDetailsLazyQuery } from './getAccountDetails.generated';
import { hasAccountProcessing } from './hasAccountProcessing';
import { AccountRoutes } from './routeNames';

/** Stays until an answer comes that has the account in it. A link can lead here at any time, so it asks first. */
export function AccountProcessingScreen() {
  const { isProcessing } = useRouteParams(AccountRoutes.Processing);
  const [fetchAccount, { called, data, error, loading }] = useGetAccountDetailsLazyQuery({
    fetchPolicy: 'network-only',
    errorPolicy: 'none',
    notifyOnNetworkStatusChange: true,
  });
  // What was once true stays so through an outage.
  const [isKnown, setKnown] = useState(isProcessing === true);
  if (!isKnown && hasAccountProcessing(error)) setKnown(true);

  useEffect(() => {
    if (!called && !isKnown) void fetchAccount();
  }, [called, isKnown, fetchAccount]);

  useCloseWhen(called && !loading && (data !== undefined || !isKnown));
  return <AccountProcessing isLoading={loading || !isKnown} onRefetch={() => void fetchAccount()} />;
}
