/*
 * Supplies state and handlers to a form that identifies the customer by biometrics or password;
 * drawing the form and starting either check are left to the caller. Outcomes reach the callbacks
 * only while the form is open. A session passed in replaces the app's own password check and adds
 * a login check before the prompt.
 */
import { useState } from 'react';
import { useBiometricsPrompt } from '@/auth/lock/devicePrompt';
import { useIsOpen, usePromiseState } from '@/components/hooks';
import { useVerifyPassword } from './useVerifyPassword';

/** The session of a form that runs outside the app, in the phone's wallet extension. */
export type OwnSession = {
  /** Fails if nobody is logged in. */
  check: () => Promise<void>;
  verifyPassword: (password: string) => Promise<void>;
};

type Options = {
  session?: OwnSession;
  maxAttempts: number;
  onBiometricsCancel?: () => void;
  onBiometricsFailed?: () => void;
  onBiometricsSuccess: () => void;
  /** Called when the last attempt has failed. */
  onPasswordFailed: () => void;
  onPasswordSuccess: () => void;
};

export function usePasswordVerificationForm({
  session,
  maxAttempts,
  onBiometricsCancel,
  onBiometricsFailed,
  onBiometricsSuccess,
  onPasswordFailed,
  onPasswordSuccess,
}: Options) {
  const [password, setPassword] = useState('');
  const [failedAttempts, setFailedAttempts] = useState(0);
  const [hasPasswordError, setPasswordError] = useState(false);
  // Called even when a session is given, because hooks must run in the same order on each render.
  const inApp = useVerifyPassword();
  const [verifyPassword, isAuthenticatingPassword] = usePromiseState(session?.verifyPassword ?? inApp);
  const [isAuthenticatingBiometrics, setAuthenticatingBiometrics] = useState(false);
  const biometricsPrompt = useBiometricsPrompt();
  const isOpen = useIsOpen();

  const handleBiometricsCheck = async () => {
    // Builds a handler that clears the busy flag before its callback runs, and does nothing once
    // the form has closed.
    const end = (callback?: () => void) => () => {
      if (!isOpen.current) return;
      setAuthenticatingBiometrics(false);
      callback?.();
    };
    setAuthenticatingBiometrics(true);
    try {
      await session?.check();
    } catch {
      // A failed login check ends like a failed prompt, without opening one.
      end(onBiometricsFailed)();
      return;
    }
    await biometricsPrompt({
      promptMessage: 'Please authenticate to continue',
      onSuccess: end(onBiometricsSuccess),
      onCancel: end(onBiometricsCancel),
      onFailed: end(onBiometricsFailed),
      onError: end(onBiometricsFailed),
    });
  };

  const handleVerifyPassword = async () => {
    setPasswordError(false);
    try {
      await verifyPassword(password);
    } catch {
      if (!isOpen.current) return;
      setFailedAttempts(failedAttempts + 1);
      setPasswordError(true);
      // The state still holds the old count here, hence the + 1. With maxAttempts 3, the third
      // failure sees 2, and 2 + 1 reaches the limit.
      if (failedAttempts + 1 >= maxAttempts) onPasswordFailed();
      return;
    }
    if (isOpen.current) onPasswordSuccess();
  };

  return {
    password,
    handleChangePassword: setPassword,
    handleVerifyPassword,
    handleBiometricsCheck,
    hasPasswordError,
    isAuthenticatingPassword,
    isAuthenticatingBiometrics,
  };
}
