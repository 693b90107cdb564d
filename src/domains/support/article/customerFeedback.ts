import { defineAction } from '@/core/actions';
import { client } from '@/core/graphql/client';
import { Refusal } from '@/core/graphql/isRefused';
import { now } from '@/core/platform/clock';
import { accountAtom } from '@/core/session/state/account';
import { store } from '@/core/state/store';
import { SaveCustomerFeedbackDocument } from './article.generated';

/** The current time, such as "Wed Dec 23 2026 09:05:00 GMT+0000". Some phones add the name of the time zone. */
const submittedTime = () => new Date(now()).toString().replace(/ \(.*\)$/, '');

type Feedback = { id: string; feedback: string; freetext: string };

/** Sends feedback about an article or a screen. Its subject is the id of what the feedback is about. */
export const customerFeedback = defineAction({
  async send({ freetext, ...feedback }: Feedback) {
    const { accountNumber } = store.get(accountAtom);
    if (!accountNumber) throw new Refusal('There is no account to send feedback for');
    const more = { accountNumber, channel: 'MOBILE', submittedTime: submittedTime() };
    await client.mutate({
      mutation: SaveCustomerFeedbackDocument,
      variables: { ...feedback, ...more, freetext: freetext || undefined },
    });
    return {};
  },
});
