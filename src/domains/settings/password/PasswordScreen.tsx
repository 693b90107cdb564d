import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { BulletPoint } from '@/components/bullets';
import { TextField, useSchemaForm } from '@/components/form';
import { NavigationContainer } from '@/components/navigation-container';
import { makeStyles } from '@/design-system/first';
import { Button } from '@/design-system/second';
import { checkPassword, passwordSchema } from './rules';
import { useUpdatePassword } from './useUpdatePassword';

export const TEST = {
  SCREEN: 'password-update-screen',
  CURRENT_PASSWORD: 'password-update-current-password-field',
  NEW_PASSWORD: 'password-update-new-password-field',
  REPEATED_PASSWORD: 'password-update-repeated-password-field',
  SUBMIT_BUTTON: 'password-update-submit-button',
};

const noPasswords = { currentPassword: '', newPassword: '', newPasswordRepeated: '' };

export function PasswordScreen() {
  const styles = useStyles();
  const form = useSchemaForm(passwordSchema, noPasswords);
  const { updatePassword, isUpdating } = useUpdatePassword();
  const canSubmit = form.canSubmit && !isUpdating;
  const submit = form.handleSubmit(({ currentPassword, newPassword }) =>
    updatePassword(currentPassword, newPassword),
  );
  return (
    <NavigationContainer title="Update password">
      <View style={styles.form} testID={TEST.SCREEN}>
        <PasswordField
          form={form}
          name="currentPassword"
          disabled={isUpdating}
          next="newPassword"
          isMarked={false}
          testID={TEST.CURRENT_PASSWORD}
          label="Current password"
          autoComplete="current-password"
        />
        <PasswordField
          form={form}
          name="newPassword"
          disabled={isUpdating}
          next="newPasswordRepeated"
          affects="newPasswordRepeated"
          testID={TEST.NEW_PASSWORD}
          label="New password"
          autoComplete="new-password"
        />
        <PasswordField
          form={form}
          name="newPasswordRepeated"
          disabled={isUpdating}
          testID={TEST.REPEATED_PASSWORD}
          label="Confirm new password"
          autoComplete="new-password"
          returnKeyType="send"
          submitBehavior={canSubmit ? 'blurAndSubmit' : 'submit'}
          onSubmitEditing={() => {
            if (canSubmit) void submit();
          }}
        />
        <View>
          {checkPassword(form.watch('newPassword')).map(({ text, isMet }) => (
            <BulletPoint key={text} text={text} active={isMet} />
          ))}
        </View>
        <Button testID={TEST.SUBMIT_BUTTON} disabled={!canSubmit} onPress={submit}>
          {isUpdating ? 'Saving password...' : 'Save password'}
        </Button>
      </View>
    </NavigationContainer>
  );
}

const PasswordField = (props: ComponentProps<typeof TextField<typeof noPasswords>>) => (
  <TextField secureTextEntry placeholder="********" autoCapitalize="none" {...props} />
);

const useStyles = makeStyles(({ spacing }) => ({ form: { padding: spacing(2) } }));
