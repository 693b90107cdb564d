/*
 * Holds the state of the e-mail form: the message, the picked files and whether they may be sent.
 * Sending itself is left to the `supportEmail` action under the key of this topic and subject, and
 * the form starts from that action's unsaved input if there is one.
 */
import { useState } from 'react';
import { captureException } from '@/core/crash';
import { useNavigation } from '@/core/navigation';
import { type PickedFile, pickFiles } from '@/core/platform/file-picker';
import { useAction } from '@/components/actions';
import { asks, InfoAlert } from '@/components/dialogs';
import { usePromiseState } from '@/components/hooks';
import type { EmailSubject, EmailTopic } from './emailTopics';
import { subjectOf, supportEmail } from './supportEmail';

const LIMIT = 6 * 1024 * 1024;

export function useSendEmail(about: { topic: EmailTopic; subject: EmailSubject }) {
  const { popToTop } = useNavigation();
  const { run, isRunning, unsaved } = useAction(supportEmail, subjectOf(about), {
    onDone: popToTop,
  });
  // An initial value counts only on the first render, so a later change of `unsaved` doesn't
  // overwrite what the customer is typing.
  const [message, setMessage] = useState(unsaved?.message ?? '');
  const [attachments, setAttachments] = useState<readonly PickedFile[]>(unsaved?.files ?? []);
  // Reaching the limit is already too much: files of 4 and 2 MiB add up to exactly 6,291,456. A
  // file without a size counts as 0.
  const attachmentsTooBig = attachments.reduce((sum, { size = 0 }) => sum + size, 0) >= LIMIT;

  const [changeAttachments] = usePromiseState(async () => {
    try {
      const picked = await pickFiles(['image/*', 'application/pdf']);
      // A new pick replaces the earlier files instead of adding to them; without a result, they
      // stay.
      if (picked) setAttachments(picked);
    } catch (error) {
      captureException(error, { tags: { namespace: 'support' } });
      await InfoAlert('We encountered some problems accessing your files. Please try again at another time.');
    }
  });

  const [submit] = usePromiseState(async () => {
    if (!(await asks('Email us', 'Click confirm to send the message.'))) return;
    run({ ...about, message, files: attachments });
  });

  return {
    message,
    setMessage,
    attachments,
    changeAttachments,
    // `toSpliced` returns a new array, which React needs to notice the change.
    removeAttachment: (place: number) => setAttachments(attachments.toSpliced(place, 1)),
    attachmentsTooBig,
    submit,
    isSubmitting: isRunning,
    canSubmit: message.length >= 5 && !attachmentsTooBig && !isRunning,
  };
}
