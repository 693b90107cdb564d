/*
 * Takes a new e-mail address from the customer, has them prove who they are, and then has a
 * verification link sent to it. useEmails supplies the current and the waiting address, its query
 * result goes to the ResponseHandler around the form, and useEmailForm joins the schema, the
 * identity check and the emailChange action. Once the action is done, the app moves on to the
 * screen that confirms the request.
 */
import { View } from 'react-native';
import { z } from 'zod';
import { useNavigation } from '@/core/navigation';
import { useAction } from '@/components/actions';
import { SubmitButton, TextField, useSchemaForm } from '@/components/form';
import { NavigationContainer } from '@/components/navigation-container';
import { ResponseHandler } from '@/components/response-handler';
import { emailValidation } from '@/components/validation';
import { makeStyles } from '@/design-system/first';
import { useIdentityVerification } from '../identity-check/useIdentityVerification';
import { SettingsRoutes } from '../routeNames';
import { emailChange, useEmails } from './emailChange';

export const TEST = {
  SCREEN: 'email-update-screen',
  FIELD: 'email-update-email-field',
  SUBMIT: 'email-update-submit-button',
};

export const ALERT_MESSAGE_FAILURE = 'Email update failed.';

const schema = z.object({ email: emailValidation });

type Emails = Pick<ReturnType<typeof useEmails>, 'email' | 'pendingEmail'>;

export function EmailUpdateScreen() {
  const { result, ...emails } = useEmails();
  return (
    <NavigationContainer title="Update email">
      <ResponseHandler data={result} title="Loading your details">
        <EmailForm {...emails} />
      </ResponseHandler>
    </NavigationContainer>
  );
}

function EmailForm({ email, pendingEmail }: Emails) {
  const styles = useStyles();
  const form = useEmailForm({ email, pendingEmail });
  return (
    <View style={styles.form} testID={TEST.SCREEN}>
      <TextField
        form={form}
        name="email"
        testID={TEST.FIELD}
        label="Email"
        placeholder="Member email address"
        keyboardType="email-address"
        autoCapitalize="none"
        autoComplete="email"
      />
      <SubmitButton form={form} testID={TEST.SUBMIT} busyLabel="Saving...">
        {pendingEmail && form.watch('email') === pendingEmail ? 'Verify email' : 'Update email'}
      </SubmitButton>
    </View>
  );
}

function useEmailForm({ email, pendingEmail }: Emails) {
  const { navigate } = useNavigation();
  const verifyIdentity = useIdentityVerification();
  const { run, isRunning, unsaved } = useAction(emailChange, 'customer', {
    onDone: () => navigate(SettingsRoutes.EmailVerificationSent),
  });
  return useSchemaForm(
    schema,
    // The address in the field can be sent unchanged, since the e-mail with its link may have been lost.
    { email: '' },
    {
      action: { isRunning, unsaved: unsaved ?? { email: pendingEmail || email || '' } },
      // A false answer from verifyIdentity stops the chain before run, so nothing is sent. The old
      // pendingEmail goes along because emailChange.check needs it: if the entry already was the
      // waiting address, finding it on the account proves nothing about this request.
      submit: async (change) =>
        (await verifyIdentity()) && run({ ...change, pendingEmail, failure: ALERT_MESSAGE_FAILURE }),
    },
  );
}

const useStyles = makeStyles(({ spacing }) => ({ form: { padding: spacing(2) } }));
