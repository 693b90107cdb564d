import { buildSettings } from '@/core/buildSettings';
import { confirmed, getFirstGqlErrorReason, once, refused } from '@/core/graphql/changes';
import { client } from '@/core/graphql/client';
import type { PickedFile } from '@/core/platform/file-picker';
import { getSession } from '@/core/session/onLogout';
import { accessTokenAtom } from '@/core/session/state/auth';
import { store } from '@/core/state/store';
import { defineAction } from '@/components/actions';
import { asks, InfoAlert } from '@/components/dialogs';
import { SendEmailDocument } from './supportEmail.generated';
import type { EmailSubject, EmailTopic } from './emailTopics';
import { uploadAttachments } from './uploadAttachments';

export const ATTACHMENT_ERROR =
  'There was a problem uploading the attachments, do you want to send the email anyway?';

/** The response was lost. An e-mail that is sent again may arrive twice. */
const MAYBE_SENT =
  "We don't know yet whether your email was sent. If it was, you'll hear from us within 2 working days.";

type Email = { topic: EmailTopic; subject: EmailSubject; message: string; files: readonly PickedFile[] };

/** The reason if the files didn't reach the supplier, so that the e-mail wasn't sent. */
const NOT_UPLOADED = 'NOT_UPLOADED';

export const subjectOf = ({ topic, subject }: Pick<Email, 'topic' | 'subject'>) =>
  `${topic.id}/${subject.id}`;

/** Sends an e-mail to the supplier. There is one at a time about each subject of a topic. */
export const supportEmail = defineAction({
  async send({ topic, subject, message, files }: Email, { key }) {
    const session = getSession();
    const token = store.get(accessTokenAtom);
    const attachments = await uploadAttachments(buildSettings.attachmentsUrl, files, token).catch((cause) => {
      throw refused('The upload has failed', { reason: NOT_UPLOADED, cause });
    });
    // After a log-out, the e-mail would be sent for the next customer.
    if (session !== getSession()) throw refused('The session has ended');
    const { id, value, allowAttachments, emailBackoffice } = topic;
    const input = {
      topic: { id, value, allowAttachments, emailBackoffice },
      subject: { id: subject.id, value: subject.value, emailBackoffice: subject.emailSubjectBackoffice },
      message,
      attachments,
    };
    const { data } = await client.mutate({
      mutation: SendEmailDocument,
      variables: { input },
      ...once(undefined, key),
    });
    confirmed(data?.sendEmail.success ?? true);
    return {};
  },
  onDone: () => void InfoAlert('Your email has been sent.'),
  onUntold(outcome) {
    if (outcome.status === 'done') return;
    if (getFirstGqlErrorReason(outcome.error) === NOT_UPLOADED) void offerWithoutFiles(outcome.input);
    else if (outcome.status === 'unconfirmed') void InfoAlert('Not confirmed yet', MAYBE_SENT);
    else void InfoAlert('Oops, an unexpected error occurred. Please try again later.');
  },
});

async function offerWithoutFiles(email: Email): Promise<void> {
  if (await asks('Attachments issue', ATTACHMENT_ERROR)) {
    void supportEmail.run(subjectOf(email), { ...email, files: [] });
  }
}
