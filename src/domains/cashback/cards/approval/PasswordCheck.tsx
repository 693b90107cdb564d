/*
 * Puts a password form between the customer's choice and the decision. A correct password hands
 * the choice back through onPassed, while too many wrong ones replace the form with a notice that
 * can only be closed. Nothing is sent to the API about the payment here.
 */
import { useState } from 'react';
import { AttemptsExceeded } from '@/auth/password/AttemptsExceeded';
import { PasswordVerificationForm } from '@/auth/password/PasswordVerificationForm';
import { usePasswordVerificationForm } from '@/auth/password/usePasswordVerificationForm';
import type { Choice } from './paymentDecision';

const ATTEMPTS = 3;

const reasons = {
  accept: 'To approve this payment, please enter your QV password.',
  decline: 'To decline this payment, please enter your QV password.',
};

type Props = { action: Choice; onPassed: (action: Choice) => void; onCancel: () => void };

/** Asks for the account password if the phone has no screen lock. */
export function PasswordCheck({ action, onPassed, onCancel }: Props) {
  // Nothing here sets this back to false, so the form returns only after the component has been
  // mounted anew.
  const [isExceeded, setExceeded] = useState(false);
  const pass = () => onPassed(action);
  const form = usePasswordVerificationForm({
    maxAttempts: ATTEMPTS,
    onBiometricsSuccess: pass,
    onPasswordSuccess: pass,
    onPasswordFailed: () => setExceeded(true),
  });
  // Closing the notice counts as a cancellation, so onPassed isn't called.
  if (isExceeded) return <AttemptsExceeded onClose={onCancel} />;
  return (
    <PasswordVerificationForm
      message={reasons[action]}
      error={form.hasPasswordError}
      password={form.password}
      submitting={form.isAuthenticatingPassword}
      onChangePassword={form.handleChangePassword}
      onSubmit={form.handleVerifyPassword}
      onCancel={onCancel}
    />
  );
}
