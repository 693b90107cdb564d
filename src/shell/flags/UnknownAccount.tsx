/*
 * Requests the account on mount and shows the loader meanwhile. If the attempt fails or takes too
 * long, the customer can retry or log out. A retry raises the attempt number, which makes the
 * effect send the next request.
 */
import { useEffect, useState } from 'react';
import { hideBootSplash } from '@/core/platform/boot-splash';
import { fetchAccountDetails } from '@/core/session/account/accountDetails';
import { ErrorDisplay } from '@/auth/components/ErrorDisplay';
import { RootContainer } from '@/auth/components/RootContainer';
import { logout } from '@/core/session/logout';
import { Button, makeStyles } from '@/design-system/first';
import { FeaturesLoader } from './FeaturesLoader';
import { inTime } from '@/core/flags/inTime';

export const TEST = { RETRY: 'unknown-account-retry', LOG_OUT: 'unknown-account-log-out' };

const PROBLEM = {
  message: "We can't load your account",
  description: 'Check your connection and try again.',
};

/** Shown until the customer's account is known. Fetches it again if the login failed to. */
export function UnknownAccount() {
  const styles = useStyles();
  const [attempt, setAttempt] = useState(1);
  const [failedAttempt, setFailedAttempt] = useState(0);
  // After attempt 1 fails both numbers are 1, and the problem is shown. "Try again" makes the
  // attempt 2, so the loader is back at once, with no flag to reset.
  const hasFailed = failedAttempt === attempt;

  // isRetry is false for attempt 1 and true from 2 on. A retry has to send its own request, even
  // if an earlier one is still waiting.
  useEffect(() => {
    const giveUp = () => setFailedAttempt(attempt);
    // A response with an account unmounts this screen. Without one, the attempt has failed.
    inTime(fetchAccountDetails({ isRetry: attempt > 1 })).then(giveUp, giveUp);
  }, [attempt]);
  useEffect(() => {
    // The splash has to go before the customer can reach the buttons.
    if (hasFailed) hideBootSplash();
  }, [hasFailed]);

  if (!hasFailed) return <FeaturesLoader />;
  return (
    <RootContainer middle={<ErrorDisplay error={PROBLEM} />}>
      <Button testID={TEST.RETRY} style={styles.button} onPress={() => setAttempt(attempt + 1)}>
        Try again
      </Button>
      <Button testID={TEST.LOG_OUT} mode="text" style={styles.button} onPress={() => void logout()}>
        Log out
      </Button>
    </RootContainer>
  );
}

const useStyles = makeStyles((theme) => ({ button: { width: '100%', marginTop: theme.spacing(2) } }));
