/*
 * Collects a category and an optional description of what was wrong with an article. It validates
 * and holds the entries, while the parent does the sending through `action` and `submit`.
 * `Feedback` shows it after a negative rating and removes it once the feedback has been sent.
 */
import { View } from 'react-native';
import { useController } from 'react-hook-form';
import { z } from 'zod';
import { SubmitButton, TextField, useSchemaForm } from '@/components/form';
import { Select } from '@/components/select';
import { makeStyles, Typography } from '@/design-system/first';
import { feedbackTypes } from './feedbackTypes';

export const TEST = { DESCRIPTION: 'article-feedback-description', SUBMIT: 'article-feedback-submit' };

/**
 * The description may be empty, but once begun it needs 10 characters, not counting spaces at
 * either end. Nine letters and a space are refused, as are ten spaces, which trim to a length of
 * 0.
 */
const schema = z.object({
  feedback: z.string(),
  freetext: z
    .string()
    .refine((text) => text === '' || text.trim().length >= 10, 'Description must be at least 10 characters'),
});

export type FeedbackValues = z.infer<typeof schema>;

type Props = {
  /**
   * `unsaved` holds entries that were submitted but not saved.
   */
  action: { isRunning: boolean; unsaved?: FeedbackValues };
  submit: (values: FeedbackValues) => void;
};

/** The form for negative feedback about an article. The entries stay until they have been sent. */
export function ArticleFeedbackForm(sending: Props) {
  const styles = useStyles();
  // A category is preselected, so the customer can submit without opening the list. The value has
  // to match one of `feedbackTypes`.
  const form = useSchemaForm(schema, { feedback: 'INACCURATE', freetext: '' }, sending);
  // `Select` doesn't take the form as `TextField` does, so the controller connects it. Changes are
  // ignored while sending, so that the shown category stays the one being sent. Closing the list
  // counts as leaving the field, which makes it touched and shows the success state.
  const { field, fieldState } = useController({ control: form.control, name: 'feedback' });
  return (
    <View style={styles.form}>
      <Typography variant="small">Category</Typography>
      <Select
        title="Select category"
        buttonLabel="Select category"
        options={feedbackTypes}
        value={field.value}
        onChange={(type) => form.isSending || field.onChange(type)}
        onClose={field.onBlur}
        success={fieldState.isTouched}
      />
      <TextField
        form={form}
        name="freetext"
        testID={TEST.DESCRIPTION}
        label="Description"
        placeholder="Please provide a description..."
        hint="! Responses to this form are not monitored by our customer support advisers. If you have an issue with your account please use the contact options below."
        multiline
        numberOfLines={7}
        textAlignVertical="top"
        submitBehavior="submit"
        onSubmitEditing={form.submit}
      />
      <SubmitButton form={form} testID={TEST.SUBMIT} loading={form.isSending}>
        Submit
      </SubmitButton>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ form: { gap: spacing(1.5) } }));
