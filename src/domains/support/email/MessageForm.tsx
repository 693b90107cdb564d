/*
 * Lets the user write a message, attach files and send them. `useSendEmail` keeps the message and
 * the attachments and decides whether they can be sent; the form draws what it returns and passes
 * input back. During sending, the field, the attachment button and the rows are disabled, so the
 * e-mail can't be edited from here meanwhile.
 */
import { FeatureId, useBooleanFlagValue } from '@/core/flags';
import { BubbleKit } from '@/components/bubble-kit';
import { Button, TextInput, Typography } from '@/design-system/first';
import { CloseMediumIcon } from '@/design-system/icons';
import { AttachmentPicture } from './AttachmentPicture';
import type { EmailSubject, EmailTopic } from './emailTopics';
import { useSendEmail } from './useSendEmail';

/**
 * These are the `testID`s of the elements, so a test that looks for the old text breaks if one
 * changes.
 */
export const TEST = {
  TEXT_FIELD: 'SendEmailMessageField',
  SUBMIT: 'SendEmailSubmitButton',
  ATTACHMENTS: 'AddAttachmentsButton',
  ATTACHMENTS_LIST: 'AttachmentsList',
};

export function MessageForm({ topic, subject }: { topic: EmailTopic; subject: EmailSubject }) {
  // Off unless the flag says otherwise, and the topic has to allow attachments too. This hides
  // just the button: the list and the size warning depend on `useSendEmail` alone.
  const hasAttachments = useBooleanFlagValue(FeatureId.EMAIL_US_ATTACHMENTS, false);
  const email = useSendEmail({ topic, subject });
  // Rows are removed by their place in this array. If the list below were sorted or filtered
  // first, a press could remove another file than the one shown.
  const { attachments, isSubmitting } = email;
  return (
    <>
      <Typography>
        To help us understand how to help you, please enter the detail of your issue below.
      </Typography>
      <TextInput
        testID={TEST.TEXT_FIELD}
        aria-label="Your message"
        multiline
        numberOfLines={4}
        inputStyle={{ minHeight: 150 }}
        textAlignVertical="top"
        placeholder="Enter your message"
        disabled={isSubmitting}
        value={email.message}
        onChangeText={email.setMessage}
      />
      {topic.allowAttachments && hasAttachments && (
        <Button
          testID={TEST.ATTACHMENTS}
          mode="outlined"
          disabled={isSubmitting}
          onPress={() => void email.changeAttachments()}
        >
          {attachments.length > 0 ? 'Change attachments' : 'Add attachments'}
        </Button>
      )}
      {attachments.length > 0 && (
        <BubbleKit.Container.Spaced testID={TEST.ATTACHMENTS_LIST}>
          {attachments.map((file, place) => (
            <BubbleKit.Row.Navigate
              key={file.uri}
              left={<AttachmentPicture file={file} />}
              title={file.name}
              aria-label={`Remove ${file.name}`}
              chevron={CloseMediumIcon}
              disabled={isSubmitting}
              onPress={() => email.removeAttachment(place)}
            />
          ))}
        </BubbleKit.Container.Spaced>
      )}
      {email.attachmentsTooBig && (
        <Typography variant="smallHighlight" role="alert">
          Max attachment size surpassed. Please change your attachments.
        </Typography>
      )}
      <Button testID={TEST.SUBMIT} disabled={!email.canSubmit} onPress={() => void email.submit()}>
        {isSubmitting ? 'Sending...' : 'Send email'}
      </Button>
    </>
  );
}
