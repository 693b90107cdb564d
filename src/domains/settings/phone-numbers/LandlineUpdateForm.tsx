/*
 * Shows the landline field and decides when it can be saved, while the sending is left to the
 * caller through `onUpdateLandlinePress`. The caller also reports a running change, which disables
 * the field and changes the button's label.
 */
import { z } from 'zod';
import { useSchemaForm } from '@/components/form';
import { landlineNumberValidation } from '@/components/validation';
import { OneFieldForm } from '../OneFieldForm';

export const TEST = {
  SCREEN: 'landline-update-screen',
  FIELD: 'landline-update-landline-field',
  SUBMIT: 'landline-update-submit-button',
};

const schema = z.object({ landline: landlineNumberValidation });

type Props = {
  currentLandline: string;
  /** The number of a change that is running or has failed. */
  unsavedLandline?: string;
  onUpdateLandlinePress: (change: { landline: string }) => Promise<void>;
  updatingLandline: boolean;
};

export function LandlineUpdateForm({
  currentLandline,
  unsavedLandline = currentLandline,
  onUpdateLandlinePress,
  updatingLandline,
}: Props) {
  // Starting with the unsaved number lets a failed change be sent again without typing, since that
  // number differs from the current one.
  const form = useSchemaForm(schema, { landline: unsavedLandline });
  // Texts are compared, not numbers: "02079460018" counts as a change from "020 7946 0018".
  const isChanged = form.watch('landline') !== currentLandline;
  const canSubmit = form.formState.isValid && isChanged && !form.isSubmitting && !updatingLandline;
  const submit = form.handleSubmit(onUpdateLandlinePress);
  return (
    <OneFieldForm
      test={TEST}
      form={form}
      name="landline"
      label="Landline number"
      placeholder="Your landline number"
      keyboardType="phone-pad"
      autoComplete="tel"
      disabled={updatingLandline}
      canSubmit={canSubmit}
      submitLabel={updatingLandline ? 'Saving...' : 'Save'}
      onSubmit={submit}
    />
  );
}
