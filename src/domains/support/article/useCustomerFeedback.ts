import { useAccount } from '@/core/session/state/account';
import { useSaveCustomerFeedbackMutation } from './article.generated';

/** The current time, such as "Wed Dec 23 2026 09:05:00 GMT+0000". Some phones add the name of the time zone. */
const now = () => new Date().toString().replace(/ \(.*\)$/, '');

type Given = { id: string; feedback: string; freetext: string };

/** Sends feedback about an article or a screen. Rejects if the request fails. */
export function useCustomerFeedback() {
  const { accountNumber } = useAccount();
  const [save] = useSaveCustomerFeedbackMutation();
  return async ({ freetext, ...feedback }: Given, onSending?: () => void) => {
    if (!accountNumber) throw new Error('There is no account to send feedback for');
    onSending?.();
    const more = { accountNumber, channel: 'MOBILE', submittedTime: now() };
    await save({ variables: { ...feedback, ...more, freetext: freetext || undefined } });
  };
}
