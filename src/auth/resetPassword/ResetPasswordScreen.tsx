/*
 * Lets a customer who can't log in request a link to a new password. The form checks the entries
 * against the schema and hands them to the passwordReset action, which sends the request and shows
 * its own messages for success and failure. The screen adds only the way onward after success.
 */
import { View } from 'react-native';
import { z } from 'zod';
import { useNavigation } from '@/core/navigation';
import { LoggedOutRoutes } from '@/core/session/routeNames';
import { useAction } from '@/components/actions';
import { SubmitButton, TextField, useSchemaForm } from '@/components/form';
import { NavigationContainer } from '@/components/navigation-container';
import { accountNumberValidation, emailValidation } from '@/components/validation';
import { makeStyles } from '@/design-system/first';
import { passwordReset } from './passwordReset';

export const TEST = { ACCOUNT_NUMBER: 'accountNumber', EMAIL: 'email', SUBMIT: 'submit' };

const schema = z.object({ accountNumber: accountNumberValidation, email: emailValidation });

export default function ResetPasswordScreen() {
  const styles = useStyles();
  const { navigate } = useNavigation();
  // The action's own onDone shows the message, while this one opens the login screen. It doesn't
  // wait for the message to be closed, so the screen is already there behind it.
  const action = useAction(passwordReset, 'customer', {
    onDone: () => navigate(LoggedOutRoutes.Authenticate),
  });
  // The form gets the action as well as its run function, so it can follow the state of the
  // request.
  const form = useSchemaForm(schema, { accountNumber: '', email: '' }, { action, submit: action.run });
  return (
    <NavigationContainer title="Create a new password" collapsed>
      <View style={styles.form}>
        <TextField
          form={form}
          name="accountNumber"
          next="email"
          testID={TEST.ACCOUNT_NUMBER}
          aria-label="Account number"
          placeholder="Account number"
          keyboardType="number-pad"
        />
        <TextField
          form={form}
          name="email"
          testID={TEST.EMAIL}
          aria-label="Email"
          placeholder="Email"
          keyboardType="email-address"
          autoCapitalize="none"
          onSubmitEditing={form.submit}
        />
        <SubmitButton form={form} testID={TEST.SUBMIT} busyLabel="Creating password...">
          Create password
        </SubmitButton>
      </View>
    </NavigationContainer>
  );
}

const useStyles = makeStyles((theme) => ({ form: { padding: theme.spacing(2) } }));
