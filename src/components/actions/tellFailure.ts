import { InfoAlert } from '@/components/dialogs';
import type { Told } from './action';
import { getGqlError } from './getGqlError';

/** For a change whose response was lost. `what` completes "whether …". */
export const sayUnconfirmed = (what: string) =>
  InfoAlert(
    'Not confirmed yet',
    `We don't know yet whether ${what}. Please check again in a few minutes before you try again.`,
  );

/**
 * Tells customers that a change has failed. `what` completes "We don't know yet whether …". After a refusal they read the
 * title, with the message or the API's reason.
 */
export const tellFailure = (what: string, title: string, message?: string) => (outcome: Told<unknown>) => {
  if (outcome.status === 'refused') void InfoAlert(title, message ?? getGqlError(outcome.error));
  if (outcome.status === 'unconfirmed') void sayUnconfirmed(what);
};

/**
 * Tells customers what has become of a change, in the words of `what`, such as "your card was ordered". After a refusal
 * they read "Your card was not ordered", or what `tellFailure` says with the title.
 */
export const tellOutcome = (what: string, title?: string, message?: string) => (outcome: Told<unknown>) => {
  const sentence = what[0]!.toUpperCase() + what.slice(1);
  if (outcome.status === 'done') void InfoAlert(`${sentence}.`);
  else if (title) tellFailure(what, title, message)(outcome);
  else tellFailure(what, sentence.replace(/ (was|are) /, ' $1 not '), 'Please try again later.')(outcome);
};
