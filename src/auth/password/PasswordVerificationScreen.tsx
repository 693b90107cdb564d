/*
 * Asks for the account password on a screen of its own and reports the result to the screen that
 * opened it. The form hands a valid entry to the submit function of usePasswordVerification, which
 * checks it with the identity service. Success calls onVerified and goes back; a failure calls
 * onError, shows a dialog and leaves the screen open for another try. Once the customer has left,
 * a late answer has no effect.
 */
import { useRoute } from '@react-navigation/native';
import { View } from 'react-native';
import { z } from 'zod';
import { captureException } from '@/core/crash';
import { useCallbackExecute, useNavigation } from '@/core/navigation';
import { FatalError, FetchErrorReason } from '@/core/session/tokens/errors';
import { tellIfOffline } from '@/components/actions';
import { InfoAlert } from '@/components/dialogs';
import { SubmitButton, TextField, useSchemaForm } from '@/components/form';
import { useIsOpen, usePromiseState } from '@/components/hooks';
import { NavigationContainer } from '@/components/navigation-container';
import { makeStyles, Typography } from '@/design-system/first';
import { verifyPassword } from './verifyPassword';

export const TEST = {
  SCREEN: 'password-verification-screen',
  PASSWORD: 'password-verification-password-field',
  SUBMIT: 'password-verification-submit-button',
};

/**
 * Only an empty entry is rejected. The text isn't trimmed, so spaces reach the service as typed.
 */
const schema = z.object({ password: z.string().min(1, 'Password is required') });

/** Asks for the account password before the contact details change. */
export function PasswordVerificationScreen() {
  const styles = useStyles();
  const [submit, isRunning] = usePasswordVerification(useRoute());
  // The hook returns a plain flag, so it is wrapped in an object to take the place of the form's
  // action.
  const form = useSchemaForm(schema, { password: '' }, { action: { isRunning }, submit });

  return (
    <NavigationContainer title="Confirm change">
      <View testID={TEST.SCREEN} style={styles.body}>
        <Typography>Please enter your QV password to confirm the change to your contact details.</Typography>
        <TextField
          form={form}
          name="password"
          isMarked={false}
          testID={TEST.PASSWORD}
          label="Your password"
          placeholder="*******"
          secureTextEntry
          autoCapitalize="none"
          autoComplete="current-password"
        />
        <SubmitButton form={form} testID={TEST.SUBMIT} busyLabel="Confirming...">
          Confirm
        </SubmitButton>
      </View>
    </NavigationContainer>
  );
}

/** The ids under which the opening screen has stored its callbacks. */
type PasswordVerificationParams = { onVerified?: string; onError?: string };

/**
 * Both parts must hold for the password to count as wrong. Any other failure, such as a server
 * error, is treated as unexpected.
 */
const isRefused = (error: unknown) =>
  error instanceof FatalError && error.message === FetchErrorReason.BadRequest;

function usePasswordVerification({ params }: { params?: PasswordVerificationParams }) {
  const onVerified = useCallbackExecute(params?.onVerified);
  const onError = useCallbackExecute(params?.onError);
  const { goBack } = useNavigation();
  const isOpen = useIsOpen();

  return usePromiseState(async ({ password }: { password: string }) => {
    // When offline, this ends before the request: neither callback runs and the screen stays open.
    if (await tellIfOffline()) return;
    try {
      await verifyPassword(password);
    } catch (error) {
      // Must come first in this block, or a customer who has left would still get the dialog.
      if (!isOpen.current) return;
      // A wrong password is an ordinary mistake, so only other failures are reported.
      if (!isRefused(error)) {
        captureException(error, {
          tags: { namespace: 'auth' },
          contexts: { extra: { stage: 'usePasswordVerification -> verify' } },
        });
      }
      // Runs for each failed attempt, so the opening screen may hear it several times before
      // onVerified.
      onError();
      void InfoAlert(
        'Oops',
        isRefused(error)
          ? 'The password you entered is incorrect. Please try again.'
          : 'Some unexpected error occurred. Please try again later.',
      );
      // Without this return, a failed check would go on to onVerified below.
      return;
    }
    // After going back, the customer no longer wants the change.
    if (!isOpen.current) return;
    onVerified();
    goBack();
  });
}

const useStyles = makeStyles((theme) => ({ body: { gap: theme.spacing(3), padding: theme.spacing(2) } }));
