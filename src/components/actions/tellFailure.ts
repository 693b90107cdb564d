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
  <Input>(what: string | ((input: Input) => string), title: string, message?: string) =>
  (error: unknown, input: Input, status: 'refused' | 'unconfirmed') => {
    if (status === 'refused') void InfoAlert(title, message ?? getGqlError(error));
    else void sayUnconfirmed(typeof what === 'string' ? what : what(input));
  };
