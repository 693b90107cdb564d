import { InfoAlert } from '@/components/dialogs';
import type { Told } from './action';
import { getGqlError } from './getGqlError';

/** For a change whose response was lost. `what` completes "whether …". */
export const sayUnconfirmed = (what: string) =>
  InfoAlert(
    'Not confirmed yet',
    `We don't know yet whether ${what}. Please check again in a few minutes before you try again.`,
  );

const toSentence = (what: string) => what[0]!.toUpperCase() + what.slice(1);

/**
 * Tells customers that a change has failed. `what` names the change, such as "your card was ordered". After a refusal they
 * read "Your card was not ordered", or the title with the message or the API's reason.
 */
export const tellFailure = (what: string, title?: string, message?: string) => (outcome: Told<unknown>) => {
  if (outcome.status === 'unconfirmed') void sayUnconfirmed(what);
  if (outcome.status !== 'refused') return;
  if (title) void InfoAlert(title, message ?? getGqlError(outcome.error));
  else void InfoAlert(toSentence(what).replace(/ (was|were|are) /, ' $1 not '), 'Please try again later.');
};

/** Like `tellFailure`, but also tells a success: "Your card was ordered." */
export const tellOutcome = (what: string, title?: string, message?: string) => (outcome: Told<unknown>) => {
  if (outcome.status === 'done') void InfoAlert(`${toSentence(what)}.`);
  else tellFailure(what, title, message)(outcome);
};
