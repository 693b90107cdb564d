import { atom, type PrimitiveAtom } from 'jotai/vanilla';
import { isRefused } from '@/core/graphql/isRefused';
import { uptime } from '@/core/platform/clock';
import { randomKey } from '@/core/randomKey';
import { onRecovery } from '@/core/recovery';
import { getSession, onLogout } from '@/core/session/onLogout';
import { store } from '@/core/state/store';
import type { PaymentRecord } from './paymentRecord';

type Definition<Input, Result> = {
  /**
   * Sends the request. `key` is its idempotency key, which stays the same until there is a definite answer. A response
   * that says no without an error throws a `Refusal`.
   */
  send: (input: Input, key: string) => Promise<Result>;
  /**
   * Asks the server whether the action was done. Resolves to its result, or to undefined if it wasn't. Needed wherever a
   * second request would do harm or be refused.
   */
  check?: (input: Input) => Promise<Result | undefined>;
  /** Takes the result in, such as by refreshing queries. Runs wherever the customer is. */
  onDone?: (result: Result, input: Input) => void;
  /**
   * Reports a failure, and tells customers who have to hear of it wherever they are. Otherwise screens tell them, with
   * `useAction`.
   */
  onFailed?: (error: unknown, input: Input, status: 'refused' | 'unknown') => void;
  /**
   * For payments: whether an error proves that this one has failed. `check` isn't asked then, since an earlier payment
   * of the same amount may still change the balance.
   */
  hasFailed?: (error: unknown) => boolean;
  /** For payments: remembers an unknown outcome, also after a restart. */
  record?: PaymentRecord;
  /**
   * False if the bank reports a payment that the server doesn't show yet. The payment then stays unconfirmed until
   * `check` finds it.
   */
  isPaid?: (result: Result) => boolean;
  /** For switches: if the customer changes their mind while a request runs, the newest input is sent afterwards. */
  isSwitch?: boolean;
  /** For secrets such as passwords: returns the input that the app may keep in memory after the request. */
  withoutSecrets?: (input: Input) => Input;
};

type Outcome<Input, Result> =
  | { status: 'done'; input: Input; result: Result }
  /** The server has refused it, so nothing has changed there. */
  | { status: 'refused'; input: Input; error: unknown }
  /** The response was lost. The server may have done it. */
  | { status: 'unknown'; input: Input; error: unknown };

/** Milliseconds after which every server knows a result. If it shows something else, that has been changed since. */
const TIME_BEHIND = 10 * 60_000;
const isRecent = (time: number) => uptime() - time < TIME_BEHIND;

export type ActionState<Input, Result> = (
  | { status: 'idle' }
  | { status: 'running'; input: Input }
  | Outcome<Input, Result>
) & {
  /** No screen has told the customer about this outcome yet. */
  isNews?: boolean;
};

/**
 * A request that changes something at the supplier. The app keeps its state for each subject, such as a card, so that
 * every screen knows what is under way:
 *
 * - While it runs, further presses get the same outcome.
 * - After a lost response or a refusal, `check` asks the server what is true. The refusal may answer a request that the
 *   network has repeated.
 * - A log-out ends it. The response is then ignored, except for the record of a payment.
 */
export function defineAction<Input, Result>(definition: Definition<Input, Result>) {
  type State = ActionState<Input, Result>;
  type Entry = {
    state: PrimitiveAtom<State>;
    key: string;
    running?: Promise<void>;
    /** The newest input of a switch, if it has changed while a request runs. */
    next?: Input;
    /** Notes the outcome of a payment. */
    settle?: (isPaid: boolean) => void;
    results: { result: Result; time: number }[];
  };
  const { send, check, record, hasFailed = () => false, isPaid = () => true, isSwitch = false } = definition;
  const { withoutSecrets = (input: Input) => input } = definition;

  const entries = new Map<string, Entry>();
  const entryOf = (subject: string) => {
    const entry = entries.get(subject) ?? { state: atom<State>({ status: 'idle' }), key: '', results: [] };
    entries.set(subject, entry);
    return entry;
  };
  onLogout(() => {
    for (const entry of entries.values()) {
      Object.assign(entry, { key: '', running: undefined, next: undefined, settle: undefined, results: [] });
      store.set(entry.state, { status: 'idle' });
    }
  });

  /** The result, if the server says that the action was done. */
  const ask = async (input: Input) => check?.(input).catch(() => undefined);

  async function attempt(input: Input, key: string): Promise<Outcome<Input, Result>> {
    try {
      return { status: 'done', input, result: await send(input, key) };
    } catch (error) {
      const result = hasFailed(error) ? undefined : await ask(input);
      if (result !== undefined) return { status: 'done', input, result };
      return { status: isRefused(error) ? 'refused' : 'unknown', input, error };
    }
  }

  async function perform(entry: Entry, input: Input): Promise<void> {
    const session = getSession();
    const before = store.get(entry.state);
    const isRepeat = before.status === 'unknown' && isSame(before.input, input);
    if (!isRepeat) entry.key = randomKey();
    const { key } = entry;
    store.set(entry.state, { status: 'running', input });
    const settle = record?.begin(key);
    entry.settle = settle;

    // The earlier attempt may have succeeded.
    const earlier = isRepeat ? await ask(input) : undefined;
    // After a log-out, the request could be sent for the next customer, and its refusal would count as a failed payment.
    if (earlier === undefined && session !== getSession()) return;
    const outcome: Outcome<Input, Result> =
      earlier === undefined ? await attempt(input, key) : { status: 'done', input, result: earlier };
    if (outcome.status === 'refused') settle?.(false);
    if (outcome.status === 'done' && isPaid(outcome.result)) settle?.(true);
    if (session !== getSession()) return;
    const { next } = entry;
    entry.next = undefined;
    if (next !== undefined && !isSame(next, input)) await perform(entry, next);
    else finish(entry, outcome);
  }

  function finish(entry: Entry, outcome: Outcome<Input, Result>) {
    entry.running = undefined;
    if (outcome.status === 'done') entry.results.push({ result: outcome.result, time: uptime() });
    store.set(entry.state, { ...outcome, input: withoutSecrets(outcome.input), isNews: true });
    if (outcome.status === 'done') {
      definition.onDone?.(outcome.result, outcome.input);
      void clarify(entry);
    } else definition.onFailed?.(outcome.error, outcome.input, outcome.status);
  }

  /** Asks the server about an unknown outcome, and about a payment that it doesn't show yet. */
  async function clarify(entry: Entry) {
    const state = store.get(entry.state);
    const isOpen = state.status === 'unknown' || (state.status === 'done' && !isPaid(state.result));
    if (!isOpen || entry.running) return;
    const { key } = entry;
    const result = await ask(state.input);
    // Another attempt or a log-out may have come between.
    if (result === undefined || entry.running || entry.key !== key) return;
    if (isPaid(result)) entry.settle?.(true);
    if (state.status === 'unknown') finish(entry, { status: 'done', input: state.input, result });
    // The customer knows already that it was paid.
    else store.set(entry.state, { ...state, result, isNews: false });
  }
  if (check) onRecovery(() => entries.forEach((entry) => void clarify(entry)));

  return {
    stateOf: (subject: string) => entryOf(subject).state,
    /** Starts the action, unless it runs for this subject already. */
    run(subject: string, input: Input) {
      const entry = entryOf(subject);
      if (isSwitch && entry.running) {
        entry.next = input;
        store.set(entry.state, { status: 'running', input });
      }
      entry.running ??= perform(entry, input);
      return entry.running;
    },
    clarify: (subject: string) => clarify(entryOf(subject)),
    /** Marks the outcome as told, so that no other screen tells it again. */
    noteTold(subject: string) {
      store.set(entryOf(subject).state, (state) => ({ ...state, isNews: false }));
    },
    /** Drops an outcome that no longer matters, such as when the customer changes the form. */
    forget(subject: string) {
      const { state } = entryOf(subject);
      if (['done', 'refused'].includes(store.get(state).status)) store.set(state, { status: 'idle' });
    },
    /**
     * Results that the server's own list doesn't contain yet. Servers can be some seconds behind. Once `isListed` holds
     * for a result, it is dropped.
     */
    unlisted(subject: string, isListed: (result: Result) => boolean) {
      const entry = entryOf(subject);
      entry.results = entry.results.filter(({ result, time }) => isRecent(time) && !isListed(result));
      return entry.results.map(({ result }) => result);
    },
    /** The same for a subject with one value, such as a phone number: only the newest result counts. */
    unlistedValue(subject: string, isListed: (result: Result) => boolean) {
      const entry = entryOf(subject);
      const newest = entry.results.at(-1);
      const isWanted = newest && isRecent(newest.time) && !isListed(newest.result);
      entry.results = isWanted ? [newest] : [];
      return isWanted ? newest.result : undefined;
    },
  };
}

export type Action<Input, Result> = ReturnType<typeof defineAction<Input, Result>>;

const isSame = (a: unknown, b: unknown) => JSON.stringify(a) === JSON.stringify(b);
