import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useAtomValue } from 'jotai';
import { useEffect, useEffectEvent, useState } from 'react';
import type { Outcome } from '@/core/graphql/changes';
import { useIsScreenInFront } from '@/design-system/useIsScreenInFront';
import type { Action } from './action';

type Options<Input, Result> = {
  /**
   * Whether the customer may leave while the action runs: "free" to go, "held" on the screen, or a question that
   * rejects for those who stay.
   */
  leaving?: 'free' | 'held' | (() => Promise<void>);
  /**
   * These tell the customer the outcome of an action that ran while this screen was open, once the screen is in front.
   * `onEnd` gets each outcome, for a table of messages such as those of payments.
   */
  onEnd?: (outcome: Outcome<Input, Result>) => void;
  onDone?: (result: Result, input: Input) => void;
  onFailed?: (error: unknown, input: Input, status: 'refused' | 'unconfirmed') => void;
};

/** The state of an action for its subject, such as a card, and the function that starts it. */
export function useAction<Input, Result>(
  action: Action<Input, Result>,
  subject: string,
  { leaving = 'free', onEnd, onDone, onFailed }: Options<Input, Result> = {},
) {
  const state = useAtomValue(action.stateOf(subject));
  const isRunning = state.status === 'running';

  const { dispatch } = useNavigation();
  const [leave, setLeave] = useState<() => void>();
  const [isAsking, setAsking] = useState(false);
  usePreventRemove(isRunning && leaving !== 'free' && !leave, ({ data }) => {
    if (typeof leaving !== 'function' || isAsking) return;
    setAsking(true);
    leaving().then(
      () => setLeave(() => () => dispatch(data.action)),
      () => setAsking(false),
    );
  });
  useEffect(() => leave?.(), [leave]);

  const told = onEnd
    ? 'done refused unconfirmed unsent'
    : `${onDone ? 'done' : ''} ${onFailed ? 'refused unconfirmed' : ''}`;
  useEffect(() => (told.trim() ? action.attend(subject, told) : undefined), [action, subject, told]);

  const tell = useEffectEvent(() => {
    const outcome = action.takeNews(subject);
    if (!outcome) return;
    onEnd?.(outcome);
    if (outcome.status === 'done') onDone?.(outcome.result, outcome.input);
    else if (outcome.status !== 'unsent') onFailed?.(outcome.error, outcome.input, outcome.status);
  });
  const news = useIsScreenInFront() && state.isNews && told.includes(state.status) ? state : undefined;
  useEffect(() => {
    if (news) tell();
  }, [news]);

  // The server may have acted since the last visit.
  useEffect(() => void action.clarify(subject), [action, subject]);

  return {
    state,
    isRunning,
    /** The input of a request that is running or has failed, to fill a form that opens again. */
    unsaved: state.status === 'idle' || state.status === 'done' ? undefined : state.input,
    run: (input: Input) => void action.run(subject, input),
  };
}

/** The value that the customer has just saved, until the server's answer contains it. Servers can be seconds behind. */
export function useJustSaved<Input, Result>(
  action: Action<Input, Result>,
  subject: string,
  isListed: (result: Result) => boolean,
) {
  useAtomValue(action.stateOf(subject));
  return action.unlisted(subject, isListed).at(-1);
}
