import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useAtomValue } from 'jotai';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { Action } from '@/core/actions';
import { InfoAlert } from '@/components/dialogs';
import { useIsScreenInFront } from '@/design-system/useIsScreenInFront';

type Options<Input, Result> = {
  /**
   * Whether the customer may leave while the action runs: "free" to go, "held" on the screen, or a question that
   * rejects for those who stay.
   */
  leaving?: 'free' | 'held' | (() => Promise<void>);
  /**
   * Tells the customer the outcome: at once if this screen is in front, otherwise at the next visit. `isEarlier` means
   * that the action had ended before this screen opened, so that the customer has come for another one.
   */
  onDone?: (result: Result, input: Input, isEarlier: boolean) => void;
  onRefused?: (error: unknown, input: Input, isEarlier: boolean) => void;
  /** The response was lost and the server doesn't say that the action was done. It may still do it. */
  onUnknown?: (error: unknown, input: Input, isEarlier: boolean) => void;
};

/** The state of an action for its subject, such as a card, and the function that starts it. */
export function useAction<Input, Result>(
  action: Action<Input, Result>,
  subject: string,
  { leaving = 'free', onDone, onRefused, onUnknown }: Options<Input, Result> = {},
) {
  const state = useAtomValue(action.stateOf(subject));
  const isRunning = state.status === 'running';

  const { dispatch } = useNavigation();
  const [leave, setLeave] = useState<() => void>();
  const isAsking = useRef(false);
  usePreventRemove(isRunning && leaving !== 'free' && !leave, ({ data }) => {
    if (typeof leaving !== 'function' || isAsking.current) return;
    isAsking.current = true;
    const stay = () => {
      isAsking.current = false;
    };
    leaving().then(() => setLeave(() => () => dispatch(data.action)), stay);
  });
  useEffect(() => leave?.(), [leave]);

  const [first] = useState(state);
  const tell = useEffectEvent(() => {
    if (!('input' in state)) return;
    const isEarlier = first.status !== 'running' && 'input' in first && first.input === state.input;
    if (state.status === 'done' && onDone) {
      action.noteTold(subject);
      onDone(state.result, state.input, isEarlier);
    }
    if (state.status === 'refused' && onRefused) {
      action.noteTold(subject);
      onRefused(state.error, state.input, isEarlier);
    }
    if (state.status === 'unknown' && onUnknown) {
      action.noteTold(subject);
      onUnknown(state.error, state.input, isEarlier);
    }
  });
  const news = useIsScreenInFront() && state.isNews ? state : undefined;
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

/** For an action whose outcome is unknown. `what` completes "whether …". */
export const sayUnconfirmed = (what: string) =>
  InfoAlert(
    'Not confirmed yet',
    `We don't know yet whether ${what}. Please check again in a few minutes before you try again.`,
  );
