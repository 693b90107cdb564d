/*
 * Collects a category and an optional description in one form and hands them to `saveFeedback`
 * once they pass the schema. The button and the keyboard's send key both end in the same `submit`,
 * so neither gets round the validation. The parent owns `isSending`: while it is true, the entries
 * can't be changed and the button shows as loading.
 */
import { View } from 'react-native';
import { useController } from 'react-hook-form';
import { z } from 'zod';
import { TextField, useSchemaForm } from '@/components/form';
import { Select } from '@/components/select';
import { Button, makeStyles, Typography } from '@/design-system/first';
import { FeedbackType, feedbackTypes } from './feedbackTypes';

export const TEST = { DESCRIPTION: 'article-feedback-description', SUBMIT: 'article-feedback-submit' };

/**
 * An empty description passes, but once something is typed, 10 characters must remain after
 * trimming. "too short" has 9 and fails, and so do three spaces, since only '' itself is let
 * through.
 */
const schema = z.object({
  feedbackType: z.enum(FeedbackType, 'You need to select a category'),
  description: z
    .string()
    .refine((text) => text === '' || text.trim().length >= 10, 'Description must be at least 10 characters'),
});

type Props = {
  saveFeedback: (feedbackType: FeedbackType, description: string) => void;
  isSending: boolean;
};

/** The form for negative feedback about an article. The entries stay until they have been sent. */
export function FeedbackForm({ saveFeedback, isSending }: Props) {
  const styles = useStyles();
  // A category is chosen from the start, so the untouched form already meets the schema.
  const form = useSchemaForm(schema, { feedbackType: FeedbackType.INACCURATE, description: '' });
  const submit = form.handleSubmit(({ feedbackType, description }) =>
    saveFeedback(feedbackType, description),
  );
  // The select takes a value and callbacks instead of the form, so the controller ties it to the
  // form state that `submit` reads. Closing the select counts as a blur and marks the field as
  // touched, and its error or success shows only from then on. A choice made while sending is
  // dropped.
  const { field, fieldState } = useController({ control: form.control, name: 'feedbackType' });
  return (
    <View style={styles.form}>
      <Typography variant="small">Category</Typography>
      <Select
        title="Select category"
        buttonLabel="Select category"
        options={feedbackTypes}
        value={field.value}
        onChange={(type) => isSending || field.onChange(type)}
        onClose={field.onBlur}
        error={fieldState.isTouched && fieldState.error?.message}
        success={fieldState.isTouched && !fieldState.error}
      />
      <TextField
        form={form}
        name="description"
        disabled={isSending}
        testID={TEST.DESCRIPTION}
        label="Description"
        placeholder="Please provide a description..."
        hint="! Responses to this form are not monitored by our customer support advisers. If you have an issue with your account please use the contact options below."
        multiline
        numberOfLines={7}
        textAlignVertical="top"
        returnKeyType="send"
        submitBehavior="submit"
        onSubmitEditing={() => void submit()}
      />
      <Button
        testID={TEST.SUBMIT}
        disabled={!form.canSubmit}
        loading={isSending}
        onPress={() => void submit()}
      >
        Submit
      </Button>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ form: { gap: spacing(1.5) } }));
