import { useEffect, useEffectEvent, useState } from 'react';
import { ScreenOverlay } from '@/components/loading';
import { AttemptsExceeded } from './AttemptsExceeded';
import { PasswordVerificationForm } from './PasswordVerificationForm';
import { usePasswordVerificationForm, type OwnSession } from './usePasswordVerificationForm';

type Props = {
  maxAttempts: number;
  /** Tells the customer why the password is needed. */
  message: string;
  /** Without it, the form has no close button. */
  onCancel?: () => void;
  /** Called when the customer has closed the message that all attempts are used up. */
  onFailed: () => void;
  onSuccess: () => void;
  session?: OwnSession;
};

/** Identifies the customer by the phone's unlock prompt or, if that fails, by the account password. */
export function PasswordVerification(props: Props) {
  const { maxAttempts, message, onCancel, onFailed, onSuccess, session } = props;
  const [isExceeded, setExceeded] = useState(false);
  const form = usePasswordVerificationForm({
    session,
    maxAttempts,
    onBiometricsSuccess: onSuccess,
    onPasswordFailed: () => setExceeded(true),
    onPasswordSuccess: onSuccess,
  });
  const promptOnce = useEffectEvent(form.handleBiometricsCheck);
  useEffect(() => void promptOnce(), []);

  if (isExceeded) return <AttemptsExceeded onClose={onFailed} />;
  return (
    <>
      <PasswordVerificationForm
        error={form.hasPasswordError}
        message={message}
        showCloseButton={onCancel !== undefined}
        onCancel={onCancel}
        onChangePassword={form.handleChangePassword}
        onSubmit={form.handleVerifyPassword}
        password={form.password}
        submitting={form.isAuthenticatingPassword}
      />
      {form.isAuthenticatingBiometrics && <ScreenOverlay />}
    </>
  );
}
