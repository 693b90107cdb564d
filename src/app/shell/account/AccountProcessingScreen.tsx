import { useEffect } from 'react';
import { useNavigation } from '@/app/navigation';
import { AccountProcessing } from './AccountProcessing';
import { useGetAccountDetailsLazyQuery } from './getAccountDetails.generated';

/** Stays until an answer comes that has the account in it. */
export function AccountProcessingScreen() {
  const { goBack } = useNavigation();
  const [fetchAccount, { data, loading }] = useGetAccountDetailsLazyQuery({
    fetchPolicy: 'network-only',
    errorPolicy: 'none',
    notifyOnNetworkStatusChange: true,
  });
  useEffect(() => {
    if (data && !loading) goBack();
  }, [data, loading, goBack]);
  return <AccountProcessing isLoading={loading} onRefetch={() => void fetchAccount()} />;
}
