/*
 * Collects the account number and email for a password reset and passes them to onSubmit; sending
 * them is the parent's work. The parent reports progress through isSending, which locks the fields
 * and the button and changes the button's text.
 */
import { View } from 'react-native';
import { z } from 'zod';
import { TextField, useSchemaForm } from '@/components/form';
import { accountNumberValidation, emailValidation } from '@/components/validation';
import { Button, makeStyles } from '@/design-system/first';

export const TEST = { ACCOUNT_NUMBER: 'accountNumber', EMAIL: 'email', SUBMIT: 'submit' };

const schema = z.object({ accountNumber: accountNumberValidation, email: emailValidation });

/**
 * Derived from the schema, so a field added there also becomes part of onSubmit and unsaved.
 */
export type ResetPasswordValues = z.infer<typeof schema>;

type Props = {
  /** The details of a request that is running or has failed. */
  unsaved?: ResetPasswordValues;
  isSending: boolean;
  onSubmit: (values: ResetPasswordValues) => void;
};

export function ResetPasswordForm({ unsaved, isSending, onSubmit }: Props) {
  const styles = useStyles();
  // Starting from unsaved details spares the customer from typing them again after a failure.
  const form = useSchemaForm(schema, unsaved ?? { accountNumber: '', email: '' });
  // Shared by the button and the keyboard's send key, so both take the same path.
  const submit = form.handleSubmit(onSubmit);
  return (
    <View style={styles.form}>
      <TextField
        form={form}
        name="accountNumber"
        disabled={isSending}
        next="email"
        testID={TEST.ACCOUNT_NUMBER}
        aria-label="Account number"
        placeholder="Account number"
        keyboardType="number-pad"
      />
      <TextField
        form={form}
        name="email"
        disabled={isSending}
        testID={TEST.EMAIL}
        aria-label="Email"
        placeholder="Email"
        keyboardType="email-address"
        autoCapitalize="none"
        returnKeyType="send"
        onSubmitEditing={submit}
      />
      <Button testID={TEST.SUBMIT} disabled={!form.formState.isValid || isSending} onPress={submit}>
        {isSending ? 'Creating password...' : 'Create password'}
      </Button>
    </View>
  );
}

const useStyles = makeStyles((theme) => ({ form: { padding: theme.spacing(2) } }));
