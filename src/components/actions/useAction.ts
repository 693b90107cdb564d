import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useAtomValue } from 'jotai';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { Action } from '@/core/actions';
import { useIsScreenInFront } from '@/design-system/useIsScreenInFront';

type Options<Input, Result> = {
  /**
   * Whether the customer may leave while the action runs: "free" to go, "held" on the screen, or a question that
   * rejects for those who stay.
   */
  leaving?: 'free' | 'held' | (() => Promise<void>);
  /** Tells the customer the outcome: at once if this screen is in front, otherwise at the next visit. */
  onDone?: (result: Result, input: Input) => void;
  onRefused?: (error: unknown, input: Input) => void;
  /** The response was lost and the server doesn't say that the action was done. It may still do it. */
  onUnknown?: (error: unknown, input: Input) => void;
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

  const tell = useEffectEvent(() => {
    if (state.status === 'done' && onDone) {
      action.noteTold(subject);
      onDone(state.result, state.input);
    }
    if (state.status === 'refused' && onRefused) {
      action.noteTold(subject);
      onRefused(state.error, state.input);
    }
    if (state.status === 'unknown' && onUnknown) {
      action.noteTold(subject);
      onUnknown(state.error, state.input);
    }
  });
  const isDue = useIsScreenInFront() && state.isNews === true;
  useEffect(() => {
    if (isDue) tell();
  }, [isDue]);

  // The server may have acted since the last visit.
  useEffect(() => void action.clarify(subject), [action, subject]);

  return { state, isRunning, run: (input: Input) => void action.run(subject, input) };
}
