/*
 * Lets the customer replace their password by entering the current one and the new one twice.
 * usePasswordForm ties passwordSchema to the passwordChange action, and PasswordField gives the
 * three inputs their common settings. While the customer types, the new password is also run
 * through checkPassword, which feeds the list of rules below the fields. The screen closes when
 * the action reports that it is done.
 */
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { BulletPoint } from '@/components/bullets';
import { useNavigation } from '@/core/navigation';
import { useAction } from '@/components/actions';
import { SubmitButton, TextField, useSchemaForm } from '@/components/form';
import { NavigationContainer } from '@/components/navigation-container';
import { makeStyles } from '@/design-system/first';
import { passwordChange } from './passwordChange';
import { checkPassword, passwordSchema } from './passwordRules';

export const TEST = {
  SCREEN: 'password-update-screen',
  CURRENT_PASSWORD: 'password-update-current-password-field',
  NEW_PASSWORD: 'password-update-new-password-field',
  REPEATED_PASSWORD: 'password-update-repeated-password-field',
  SUBMIT_BUTTON: 'password-update-submit-button',
};

/**
 * Besides being the empty starting values, this object gives PasswordField its type, so a field's
 * name has to be one of these three keys.
 */
const noPasswords = { currentPassword: '', newPassword: '', newPasswordRepeated: '' };

export function PasswordScreen() {
  const styles = useStyles();
  const form = usePasswordForm();
  // Changing the new password also rechecks the repetition, through affects: with "Larkspur7" in
  // both, editing the first to "Larkspur8" makes the second report a mismatch. In the last field,
  // the keyboard's submit key keeps the focus until the form can be submitted.
  return (
    <NavigationContainer title="Update password">
      <View style={styles.form} testID={TEST.SCREEN}>
        <PasswordField
          form={form}
          name="currentPassword"
          next="newPassword"
          isMarked={false}
          testID={TEST.CURRENT_PASSWORD}
          label="Current password"
          autoComplete="current-password"
        />
        <PasswordField
          form={form}
          name="newPassword"
          next="newPasswordRepeated"
          affects="newPasswordRepeated"
          testID={TEST.NEW_PASSWORD}
          label="New password"
          autoComplete="new-password"
        />
        <PasswordField
          form={form}
          name="newPasswordRepeated"
          testID={TEST.REPEATED_PASSWORD}
          label="Confirm new password"
          autoComplete="new-password"
          submitBehavior={form.canSubmit ? 'blurAndSubmit' : 'submit'}
        />
        <View>
          {checkPassword(form.watch('newPassword')).map(({ text, isMet }) => (
            <BulletPoint key={text} text={text} active={isMet} />
          ))}
        </View>
        <SubmitButton form={form} testID={TEST.SUBMIT_BUTTON} busyLabel="Saving password...">
          Save password
        </SubmitButton>
      </View>
    </NavigationContainer>
  );
}

/** Changes the password, and closes the screen once it is done. */
function usePasswordForm() {
  const { goBack } = useNavigation();
  // goBack is tied to onDone alone, so after a refused change the screen and its entries stay for
  // another attempt.
  const action = useAction(passwordChange, 'customer', {
    onDone: goBack,
  });
  return useSchemaForm(passwordSchema, noPasswords, {
    action,
    // The repetition is left out of the request, as it serves just the schema's comparison. No
    // separate identity check is needed here, because the current password goes along with the
    // change.
    submit: ({ currentPassword, newPassword }) => action.run({ currentPassword, newPassword }),
  });
}

/**
 * The shared settings stand before the spread, so a single field can override them, for instance
 * with its own placeholder.
 */
const PasswordField = (props: ComponentProps<typeof TextField<typeof noPasswords>>) => (
  <TextField secureTextEntry placeholder="********" autoCapitalize="none" {...props} />
);

const useStyles = makeStyles(({ spacing }) => ({ form: { padding: spacing(2) } }));
