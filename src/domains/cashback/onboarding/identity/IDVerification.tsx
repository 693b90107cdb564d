import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useNavigation } from '@/core/navigation';
import { usePushNotificationCallback } from '@/core/push';
import { useAction } from '@/components/actions';
import { useRefreshOnFocus } from '@/components/hooks';
import { LoadingOverlayBranded, PageLoader } from '@/components/loading';
import { NavigationContainer } from '@/components/navigation-container';
import { ResponseHandler } from '@/components/response-handler';
import { WalletRoutes } from '../../wallet/routeNames';
import { IDDocumentUpload } from './IDDocumentUpload';
import { documentCheck } from './documentCheck';
import {
  hasFailed,
  isVerificationProcessing,
  needsAttention,
  noIDChecksInitiated,
  requiresIDDocument,
  requiresIDDocumentRetry,
  requiresIDRecheck,
  type Identity,
} from './identityRules';
import { noteToldState } from './useIDVerificationRedirect';
import { useIdentity } from './useIdentity';
import {
  Failure,
  NoIDChecksInitiated,
  NotRequired,
  OnboardingRetryScreen,
  OnboardingScreen,
  Processing,
  RecheckScreen,
} from './identityCheckSteps';

/** The links of push messages about the result of a check. */
const NEWS = ['larkspire://cashback/(id-verification|wallets)'];

/** Shows the status of the customer's identity check, and lets them upload a document if one is needed. */
export function IDVerification() {
  const { hasPhotos, isSending, ...result } = useIdentity();
  // The page shows a failure itself.
  useAction(documentCheck, 'customer', { onFailed() {} });
  const refresh = useRefreshOnFocus(result);
  usePushNotificationCallback(NEWS, () => void refresh());

  const account = result.data?.account;
  const isFocused = useIsFocused();
  useEffect(() => {
    // Keeps `useIDVerificationRedirect` from leading back here for the same status.
    if (isFocused && account) noteToldState(account);
  }, [isFocused, account]);

  const hasEnded = useLeaveAtEnd(account);

  return (
    <NavigationContainer title="ID Verification" scrollable={false}>
      <ResponseHandler data={result}>
        {hasEnded ? (
          <PageLoader />
        ) : account ? (
          <Status account={account} hasPhotos={hasPhotos} isSending={isSending} />
        ) : (
          <NotRequired />
        )}
      </ResponseHandler>
    </NavigationContainer>
  );
}

/**
 * Opens the customer's cards when the check ends while its screen is open. Otherwise the screen would say that there is
 * nothing to see. Returns whether the check has ended.
 */
function useLeaveAtEnd(account: Identity | null | undefined) {
  const { navigate } = useNavigation();
  const isFocused = useIsFocused();
  const isDue = needsAttention(account) || requiresIDRecheck(account);
  const [wasDue, setWasDue] = useState(false);
  if (isDue && !wasDue) setWasDue(true);
  const hasEnded = wasDue && Boolean(account) && !isDue;
  useEffect(() => {
    if (isFocused && hasEnded) navigate(WalletRoutes.Dashboard);
  }, [isFocused, hasEnded, navigate]);
  return hasEnded;
}

type StatusProps = { account: Identity; hasPhotos: boolean; isSending: boolean };

function Status({ isSending, ...upload }: StatusProps) {
  const { account } = upload;
  if (isSending) return <LoadingOverlayBranded />;
  if (hasFailed(account)) return <Failure />;
  if (isVerificationProcessing(account)) return <Processing />;
  if (requiresIDDocumentRetry(account)) {
    return <IDDocumentUpload key="retry" {...upload} uploadComponent={OnboardingRetryScreen} />;
  }
  if (requiresIDRecheck(account)) {
    return <IDDocumentUpload key="recheck" {...upload} uploadComponent={RecheckScreen} />;
  }
  if (noIDChecksInitiated(account)) return <NoIDChecksInitiated />;
  if (requiresIDDocument(account)) return <IDDocumentUpload {...upload} uploadComponent={OnboardingScreen} />;
  return <NotRequired />;
}
