import { useState } from 'react';
import { captureException } from '@/core/crash';
import { useNavigation } from '@/core/navigation';
import { type PickedFile, pickFiles } from '@/core/platform/file-picker';
import { buildSettings } from '@/core/buildSettings';
import { getSession } from '@/core/session/onLogout';
import { useAccessToken } from '@/core/session/state/auth';
import { asks, InfoAlert } from '@/components/dialogs';
import { useLeadOn, usePromiseState } from '@/components/hooks';
import { useSendEmailMutation } from './email.generated';
import type { EmailSubject, EmailTopic } from './emailTopics';
import { uploadAttachments } from './uploadAttachments';

const LIMIT = 6 * 1024 * 1024;
export const ATTACHMENT_ERROR =
  'There was a problem uploading the attachments, do you want to send the email anyway?';

export function useSendEmail({ topic, subject }: { topic: EmailTopic; subject: EmailSubject }) {
  const { popToTop } = useNavigation();
  const leadOn = useLeadOn();
  const accessToken = useAccessToken();
  const [sendEmail] = useSendEmailMutation();
  const [message, setMessage] = useState('');
  const [attachments, setAttachments] = useState<readonly PickedFile[]>([]);
  const attachmentsTooBig = attachments.reduce((sum, { size = 0 }) => sum + size, 0) >= LIMIT;

  const [changeAttachments] = usePromiseState(async () => {
    try {
      const picked = await pickFiles(['image/*', 'application/pdf']);
      if (picked) setAttachments(picked);
    } catch (error) {
      captureException(error, { tags: { namespace: 'support' } });
      await InfoAlert('We encountered some problems accessing your files. Please try again at another time.');
    }
  });

  /** Uploads the files, and resolves to their references. Resolves to undefined if the e-mail shouldn't be sent. */
  async function upload() {
    // If the customer logs out during the upload, the e-mail must not be sent for the next one.
    const session = getSession();
    const isOver = () => session !== getSession();
    try {
      const uploaded = await uploadAttachments(buildSettings.attachmentsUrl, attachments, accessToken);
      return isOver() ? undefined : uploaded;
    } catch {
      return !isOver() && (await asks('Attachments issue', ATTACHMENT_ERROR)) ? [] : undefined;
    }
  }

  const [deliver, isSubmitting] = usePromiseState(async () => {
    const uploaded = await upload();
    if (!uploaded) return false;
    const { id, value, allowAttachments, emailBackoffice } = topic;
    const input = {
      topic: { id, value, allowAttachments, emailBackoffice },
      subject: { id: subject.id, value: subject.value, emailBackoffice: subject.emailSubjectBackoffice },
      message,
      attachments: uploaded,
    };
    try {
      await sendEmail({ variables: { input } });
      return true;
    } catch {
      await InfoAlert('Oops, an unexpected error occurred. Please try again later.');
      return false;
    }
  });

  const [submit] = usePromiseState(async () => {
    if (!(await asks('Email us', 'Click confirm to send the message.'))) return;
    if (!(await deliver())) return;
    await InfoAlert('Your email has been sent.');
    leadOn(popToTop);
  });

  return {
    message,
    setMessage,
    attachments,
    changeAttachments,
    removeAttachment: (place: number) => setAttachments(attachments.toSpliced(place, 1)),
    attachmentsTooBig,
    submit,
    isSubmitting,
    canSubmit: message.length >= 5 && !attachmentsTooBig && !isSubmitting,
  };
}
