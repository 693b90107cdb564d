import { useState } from 'react';
import { captureException } from '@/core/crash';
import { TabRoutes, useCallbackExecute, useNavigation, useRouteParams } from '@/core/navigation';
import { useAndroidBackButton } from '@/core/platform/back-button';
import { fetchAccountDetails } from '@/core/session/account/accountDetails';
import { SecureAccessRoutes } from '@/core/session/routeNames';
import { useAccount } from '@/core/session/state/account';
import { InfoAlert } from '@/components/dialogs';
import { useIsOpen, usePromiseState } from '@/components/hooks';
import { useTrackCustomerScaAttemptFailed, useTrackCustomerScaAttemptStarted } from './analytics';
import { useGetObfuscatedCustomerMobileQuery } from './getObfuscatedCustomerMobile.generated';
import { isWrongCode, issueOTP, submitOneTimePassword } from './otpRequests';
import { retryRefusedQueries } from '@/components/response-handler/refusedQueries';
import { scaEvent } from './scaEvent';
import { useUpdateMobileFlow } from './useUpdateMobileFlow';

/** The shortest time for which "Resending code..." is shown, in milliseconds. */
const RESENDING = 900;

const DEFAULT_MESSAGE = 'Some unexpected error occurred. Please try again later.';

const report = (error: unknown, step: string) =>
  captureException(error, {
    tags: { namespace: 'auth' },
    contexts: { extra: { stage: `OTPRequestScreen -> ${step}` } },
  });

/** The masked mobile number that the code is sent to. */
function useMobile() {
  const { accountId } = useAccount();
  const [findAccount, isFindingAccount] = usePromiseState(fetchAccountDetails);
  const { data, error, loading, refetch } = useGetObfuscatedCustomerMobileQuery({
    variables: { accountId },
    fetchPolicy: 'no-cache',
    notifyOnNetworkStatusChange: true,
    skip: !accountId,
  });
  return {
    mobile: data?.accountPlatform.obfuscatedCustomerAccount?.correspondenceDetails?.mobile ?? '',
    isLoading: loading || isFindingAccount,
    hasFailed: Boolean(error) || !accountId,
    // `hasFailed` above shows a failure.
    lookUp: () => void (accountId ? refetch() : findAccount({ isRetry: true })).catch(() => {}),
  };
}

export function useOTPRequest() {
  const params = useRouteParams(SecureAccessRoutes.OTPRequest);
  const { journey = '' } = params;
  // Looked up once: a callback's first call removes it from the store, but a code may be sent, or be wrong, several
  // times.
  const onInitialised = useCallbackExecute(params.onInitialised);
  const onResendCode = useCallbackExecute(params.onResendCode);
  const onMobileUpdateSuccess = useCallbackExecute(params.onMobileUpdateSuccess);
  const onFailed = useCallbackExecute(params.onFailed);
  const onClose = useCallbackExecute(params.onClose);
  const { goBack, isFocused, openTab } = useNavigation();
  const { mobile, isLoading, hasFailed, lookUp } = useMobile();
  const isOpen = useIsOpen();
  const [step, setStep] = useState<'READY' | 'VERIFY'>('READY');
  const [code, setCode] = useState('');
  const [issue, isIssuing] = usePromiseState(async () => {
    await issueOTP();
    // A fast answer shows "Resending code..." too briefly to be read. Without it, customers press again.
    if (step === 'VERIFY') await new Promise((resolve) => setTimeout(resolve, RESENDING));
  });
  const [submit, isSubmitting] = usePromiseState(submitOneTimePassword);
  const updateMobileFlow = useUpdateMobileFlow();
  const trackAttemptStarted = useTrackCustomerScaAttemptStarted();
  const trackAttemptFailed = useTrackCustomerScaAttemptFailed();

  /** Sends a code. Resolves to false if the customer has given up. */
  const getCode = async () => {
    try {
      // If one code could be sent, a resend doesn't need the number.
      if (!mobile && step === 'READY') {
        if (!(await updateMobileFlow())) return false;
        lookUp();
      }
      onInitialised();
      await issue();
      setStep('VERIFY');
    } catch (error) {
      if (!isOpen.current) return false;
      report(error, 'handleGetOTP');
      void InfoAlert('Oops', DEFAULT_MESSAGE);
    }
    return true;
  };

  const start = async () => {
    if (await getCode()) trackAttemptStarted(...scaEvent(journey));
  };

  const resend = () => {
    onResendCode();
    void getCode();
  };

  const submitCode = async (typed: string) => {
    try {
      await submit(typed);
    } catch (error) {
      if (!isOpen.current) return;
      const isWrong = isWrongCode(error);
      if (!isWrong) report(error, 'handleSubmitOTP');
      onFailed();
      trackAttemptFailed(...scaEvent(journey));
      void InfoAlert('Sorry.', isWrong ? 'Submitted code is incorrect.' : DEFAULT_MESSAGE);
      return;
    }
    retryRefusedQueries();
    if (!isOpen.current) return;
    onMobileUpdateSuccess();
    goBack();
  };

  const close = () => {
    // A double press would also close the screen beneath.
    if (!isFocused()) return;
    if (params.onClose) onClose();
    else openTab(TabRoutes.Home);
  };
  useAndroidBackButton(() => {
    close();
    return true;
  });

  return {
    params,
    journey,
    step,
    mobile,
    isLoading,
    hasFailed,
    code,
    setCode,
    isIssuing,
    isSubmitting,
    start: hasFailed ? lookUp : start,
    resend,
    submitCode,
    close,
  };
}
