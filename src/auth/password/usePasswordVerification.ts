/*
 * Checks a password for a screen that was opened with callback ids, and returns the submit
 * function together with its running flag. Success calls onVerified and then goes back; a failure
 * calls onError, explains itself in a dialog and stays on the screen.
 */
import { captureException } from '@/core/crash';
import { useCallbackExecute, useNavigation } from '@/core/navigation';
import { FatalError, FetchErrorReason } from '@/core/session/tokens/errors';
import { InfoAlert } from '@/components/dialogs';
import { useIsOpen, usePromiseState } from '@/components/hooks';
import { verifyPassword } from './verifyPassword';

/** The ids under which the opening screen has stored its callbacks. */
export type PasswordVerificationParams = { onVerified?: string; onError?: string };

/**
 * Tells a wrong password from other failures, which decides both the report and the dialog's text.
 */
const isRefused = (error: unknown) =>
  error instanceof FatalError && error.message === FetchErrorReason.BadRequest;

export function usePasswordVerification({ params }: { params?: PasswordVerificationParams }) {
  const onVerified = useCallbackExecute(params?.onVerified);
  const onError = useCallbackExecute(params?.onError);
  const { goBack } = useNavigation();
  const isOpen = useIsOpen();

  return usePromiseState(async ({ password }: { password: string }) => {
    try {
      await verifyPassword(password);
    } catch (error) {
      // A failure that arrives after the customer has left is dropped entirely, without report,
      // callback or dialog.
      if (!isOpen.current) return;
      if (!isRefused(error)) {
        captureException(error, {
          tags: { namespace: 'auth' },
          contexts: { extra: { stage: 'usePasswordVerification -> verify' } },
        });
      }
      onError();
      void InfoAlert(
        'Oops',
        isRefused(error)
          ? 'The password you entered is incorrect. Please try again.'
          : 'Some unexpected error occurred. Please try again later.',
      );
      return;
    }
    // After going back, the customer no longer wants the change.
    if (!isOpen.current) return;
    onVerified();
    goBack();
  });
}
