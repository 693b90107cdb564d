/*
 * Shows the mobile number field and hands a valid entry to the caller, which does the sending. The
 * button depends on the form's own state as well as on the caller's `updatingMobile`.
 */
import { z } from 'zod';
import { useSchemaForm } from '@/components/form';
import { mobileNumberValidation } from '@/components/validation';
import { OneFieldForm } from '../OneFieldForm';

export const TEST = {
  SCREEN: 'mobile-update-screen',
  FIELD: 'mobile-update-mobile-field',
  SUBMIT: 'mobile-update-submit-button',
};

const schema = z.object({ mobile: mobileNumberValidation });

type Props = {
  /** The number of a change that failed. */
  initialMobile?: string;
  updatingMobile: boolean;
  onUpdateMobilePress: (mobile: string) => Promise<void>;
};

export function MobileUpdateForm({ initialMobile = '', updatingMobile, onUpdateMobilePress }: Props) {
  // An empty start value means that the field must be left once before saving. After a failed
  // change the number is filled in, and can be sent again at once.
  const form = useSchemaForm(schema, { mobile: initialMobile });
  const { isValid, touchedFields } = form.formState;
  // One-time codes go to this number, so customers have to leave the field, and see their entry, before saving.
  const isSeen = Boolean(touchedFields.mobile) || initialMobile !== '';
  const canSubmit = isValid && isSeen && !form.isSubmitting && !updatingMobile;
  // Unwraps the form's values, because the caller expects the bare number and not an object.
  const submit = form.handleSubmit(({ mobile }) => onUpdateMobilePress(mobile));
  return (
    <OneFieldForm
      test={TEST}
      form={form}
      name="mobile"
      label="Mobile number"
      placeholder="Your mobile number"
      keyboardType="phone-pad"
      autoComplete="tel"
      disabled={updatingMobile}
      canSubmit={canSubmit}
      submitLabel={updatingMobile ? 'Saving...' : 'Save'}
      onSubmit={submit}
    />
  );
}
