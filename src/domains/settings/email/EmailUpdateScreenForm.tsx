import { z } from 'zod';
import { useSchemaForm } from '@/components/form';
import { emailValidation } from '@/components/validation';
import { OneFieldForm } from '../OneFieldForm';

export const TEST = {
  SCREEN: 'email-update-screen',
  FIELD: 'email-update-email-field',
  SUBMIT: 'email-update-submit-button',
};

const schema = z.object({ email: emailValidation });

/** The unconfirmed address can be verified again, but not changed to itself. */
export const shouldVerifyInsteadOfUpdate = (entered: string, pending?: string | null) =>
  Boolean(pending) && pending === entered;

type Props = {
  currentEmail: string | null;
  emailPendingVerification: string | null;
  /** The address of a change that is running or has failed. */
  unsavedEmail?: string;
  mutating: boolean;
  onUpdateEmailPress: (email: string) => Promise<void>;
};

export function EmailUpdateScreenForm({
  currentEmail,
  emailPendingVerification,
  unsavedEmail,
  mutating,
  onUpdateEmailPress,
}: Props) {
  const form = useSchemaForm(schema, {
    email: unsavedEmail ?? emailPendingVerification ?? currentEmail ?? '',
  });
  const isVerifying = shouldVerifyInsteadOfUpdate(form.watch('email'), emailPendingVerification);
  // The prefilled address can be sent unchanged, since the e-mail with its link may have been lost.
  const canSubmit = form.formState.isValid && !form.isSubmitting && !mutating;
  const submit = form.handleSubmit(({ email }) => onUpdateEmailPress(email));
  return (
    <OneFieldForm
      test={TEST}
      form={form}
      name="email"
      label="Email"
      placeholder="Member email address"
      keyboardType="email-address"
      autoComplete="email"
      disabled={mutating}
      canSubmit={canSubmit}
      submitLabel={mutating ? 'Saving...' : isVerifying ? 'Verify email' : 'Update email'}
      onSubmit={submit}
    />
  );
}
