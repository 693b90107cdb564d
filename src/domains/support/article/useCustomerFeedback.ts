import { useAccount } from '@/core/session/state/account';
import { useSaveCustomerFeedbackMutation } from './article.generated';

/** Wed Dec 23 2026 09:05:00 GMT+0000, without the name of the zone that some phones add. */
const now = () => new Date().toString().replace(/ \(.*\)$/, '');

type Given = { id: string; feedback: string; freetext: string };

/** Sends what a customer says about an article or a screen. Fails if it doesn't arrive. */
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
