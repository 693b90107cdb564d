import { useEffect, useEffectEvent, useState } from 'react';
import { ScreenOverlay } from '@/components/loading';
import { AttemptsExceeded } from './AttemptsExceeded';
import { PasswordVerificationForm } from './PasswordVerificationForm';
import { usePasswordVerificationForm, type OwnSession } from './usePasswordVerificationForm';

type Props = {
  maxAttempts: number;
  /** What the password is asked for. */
  message: string;
  /** Without it, nothing closes the form. */
  onCancel?: () => void;
  /** The customer has used up the attempts and read so. */
  onFailed: () => void;
  onSuccess: () => void;
  session?: OwnSession;
};

/** Lets a customer pass by the phone's own prompt or, where that fails, the account password. */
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
