import { View } from 'react-native';
import { z } from 'zod';
import { TextField, useSchemaForm } from '@/components/form';
import { emailValidation } from '@/components/validation';
import { Button, makeStyles } from '@/design-system/first';

export const TEST = {
  SCREEN: 'email-update-screen',
  EMAIL: 'email-update-email-field',
  SUBMIT: 'email-update-submit-button',
};

const schema = z.object({ email: emailValidation });

/** The address that waits for its owner can only be confirmed, not changed to itself. */
export const shouldVerifyInsteadOfUpdate = (entered: string, pending?: string | null) =>
  Boolean(pending) && pending === entered;

type Props = {
  currentEmail: string | null;
  emailPendingVerification: string | null;
  mutating: boolean;
  onUpdateEmailPress: (email: string) => Promise<void>;
};

export function EmailUpdateScreenForm({
  currentEmail,
  emailPendingVerification,
  mutating,
  onUpdateEmailPress,
}: Props) {
  const styles = useStyles();
  const form = useSchemaForm(schema, { email: emailPendingVerification ?? currentEmail ?? '' });
  const isVerifying = shouldVerifyInsteadOfUpdate(form.watch('email'), emailPendingVerification);
  // An address that stands there already may be sent as it is: its link may have been lost.
  const canSubmit = form.formState.isValid && !form.isSubmitting && !mutating;
  const submit = form.handleSubmit(({ email }) => onUpdateEmailPress(email));
  return (
    <View style={styles.form} testID={TEST.SCREEN}>
      <TextField
        form={form}
        name="email"
        testID={TEST.EMAIL}
        label="Email"
        placeholder="Member email address"
        keyboardType="email-address"
        autoComplete="email"
        autoCapitalize="none"
        returnKeyType="send"
        onSubmitEditing={() => {
          if (canSubmit) void submit();
        }}
      />
      <Button testID={TEST.SUBMIT} disabled={!canSubmit} onPress={submit}>
        {mutating ? 'Saving...' : isVerifying ? 'Verify email' : 'Update email'}
      </Button>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ form: { padding: spacing(2) } }));
