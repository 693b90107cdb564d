import { useAtomValue } from 'jotai';
import type { Action } from '@/core/actions';

/** The value that the customer has just saved, until the server's answer contains it. Servers can be seconds behind. */
export function useJustSaved<Input, Result>(
  action: Action<Input, Result>,
  subject: string,
  isListed: (result: Result) => boolean,
) {
  useAtomValue(action.stateOf(subject));
  return action.unlisted(subject, isListed).at(-1);
}
