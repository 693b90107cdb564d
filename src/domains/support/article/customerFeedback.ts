import { confirmed, refused } from '@/core/graphql/changes';
import { client } from '@/core/graphql/client';
import { now } from '@/core/platform/clock';
import { accountAtom } from '@/core/session/state/account';
import { store } from '@/core/state/store';
import { defineAction } from '@/components/actions';
import { InfoAlert } from '@/components/dialogs';
import { SaveCustomerFeedbackDocument } from './article.generated';

/** The current time, such as "Wed Dec 23 2026 09:05:00 GMT+0000". Some phones add the name of the time zone. */
const submittedTime = () => new Date(now()).toString().replace(/ \(.*\)$/, '');

type Feedback = { id: string; feedback: string; freetext: string };

/** Sends feedback about an article or a screen. */
export async function sendFeedback({ freetext, ...feedback }: Feedback) {
  const { accountNumber } = store.get(accountAtom);
  if (!accountNumber) throw refused('There is no account to send feedback for');
  const more = { accountNumber, channel: 'MOBILE', submittedTime: submittedTime() };
  const { data } = await client.mutate({
    mutation: SaveCustomerFeedbackDocument,
    variables: { ...feedback, ...more, freetext: freetext || undefined },
  });
  confirmed(data?.saveCustomerFeedback.success ?? true);
  return {};
}

/** The feedback of a customer who waits for it. Its subject is the id of what the feedback is about. */
export const customerFeedback = defineAction({
  send: sendFeedback,
  onUntold({ status }) {
    if (status === 'refused') void InfoAlert('Feedback failed to be sent');
    if (status === 'unconfirmed') void InfoAlert("We don't know whether your feedback was sent");
  },
});
