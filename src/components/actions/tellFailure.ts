import { InfoAlert } from '@/components/dialogs';
import { getGqlError } from './getGqlError';

/** For a change whose response was lost. `what` completes "whether …". */
export const sayUnconfirmed = (what: string) =>
  InfoAlert(
    'Not confirmed yet',
    `We don't know yet whether ${what}. Please check again in a few minutes before you try again.`,
  );

/**
 * Tells customers that a change has failed, wherever they are, since they would rely on it. `what` completes "We don't
 * know yet whether …". After a refusal they read the title, with the message or the API's reason.
 */
export const tellFailure =
  (what: string, title: string, message?: string) =>
  (error: unknown, _input: unknown, status: 'refused' | 'unconfirmed') =>
    void (status === 'refused' ? InfoAlert(title, message ?? getGqlError(error)) : sayUnconfirmed(what));
