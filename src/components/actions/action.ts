import { atom } from 'jotai/vanilla';
import { statusOf, type Outcome } from '@/core/graphql/changes';
import { uptime } from '@/core/platform/clock';
import { refreshNetworkState } from '@/core/platform/network';
import { randomKey } from '@/core/randomKey';
import { onRecovery } from '@/core/recovery';
import { onLogout } from '@/core/session/onLogout';
import { store } from '@/core/state/store';
import { InfoAlert } from '@/components/dialogs';

/** Whether the phone has no connection. The customer then reads that nothing was sent. */
export async function tellIfOffline() {
  const state = await refreshNetworkState().catch(() => undefined);
  const isOffline = state?.isConnected === false;
  if (isOffline)
    void InfoAlert('No internet connection', 'Nothing was sent. Please try again once you’re connected.');
  return isOffline;
}

/** One request of an action. */
export type Attempt = {
  /** The id of the thing that the action changes, such as a card's. */
  subject: string;
  /** The idempotency key. If the action has a `check`, a retry after a lost response has the same one. */
  key: string;
};

/** An outcome that the customer is told. `unsent` isn't one: they know already that nothing was sent. */
export type Told<Input, Result = unknown> = Exclude<Outcome<Input, Result>, { status: 'unsent' }>;

type Definition<Input, Result> = {
  /** Sends the request. `confirmed` reads its response. */
  send: (input: Input, attempt: Attempt) => Promise<Result>;
  /**
   * Asks the server whether the action was done. Resolves to its result, or to undefined if it wasn't. Needed wherever a
   * second request would do harm or be refused.
   */
  check?: (input: Input, attempt: Attempt) => Promise<Result | undefined>;
  /** Takes the result in, such as by refreshing queries. Runs wherever the customer is. */
  onDone?: (result: Result, input: Input) => void;
  /** Reports a failure, or refreshes what it may have changed. */
  onFailed?: (error: unknown, input: Input, status: 'refused' | 'unconfirmed') => void;
  /**
   * Tells the customer an outcome that no open screen tells, or that became known late. Most actions use `tellOutcome` or
   * `tellFailure`.
   */
  onUntold: (outcome: Told<Input, Result>) => void;
  /** For switches: if the customer changes their mind while a request runs, the newest input is sent afterwards. */
  isSwitch?: boolean;
  /** For secrets such as passwords: returns the input that screens may read, and that stays in memory. */
  withoutSecrets?: (input: Input) => Input;
};

/** Milliseconds after which every server knows a result. If it shows something else, that has been changed since. */
const TIME_BEHIND = 10 * 60_000;
const isRecent = (time: number) => uptime() - time < TIME_BEHIND;

type ActionState<Input, Result> = (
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
 * - Without a connection nothing is sent, and the customer reads so.
 * - A log-out ends it. The response is then ignored.
 */
export function defineAction<Input, Result>(definition: Definition<Input, Result>) {
  type State = ActionState<Input, Result>;
  const newState = () => atom<State>({ status: 'idle' });
  type Entry = Attempt & {
    state: ReturnType<typeof newState>;
    running?: Promise<void>;
    /** The newest input of a switch, if it has changed while a request runs. */
    next?: Input;
    results: { result: Result; time: number }[];
  };
  const { send, check, isSwitch = false, withoutSecrets = (input: Input) => input } = definition;

  const entries = new Map<string, Entry>();
  /** The open screens that tell outcomes, with the statuses that each tells. */
  const screens = new Set<{ subject: string; told: string }>();
  /** Returns the outcome that nobody has told yet, and marks it as told. */
  function takeNews({ state }: Entry) {
    const outcome = store.get(state);
    if (outcome.status === 'idle' || outcome.status === 'running' || !outcome.isNews) return undefined;
    store.set(state, { ...outcome, isNews: false });
    return outcome;
  }
  /** Tells the outcome, unless a screen does. `isLate` means that the customer may be busy with another change. */
  function tellUntold(entry: Entry, isLate = false) {
    const { status } = store.get(entry.state);
    const isTold = [...screens].some(
      ({ subject, told }) => subject === entry.subject && told.includes(status),
    );
    const outcome = isTold && !isLate ? undefined : takeNews(entry);
    if (outcome && outcome.status !== 'unsent') definition.onUntold(outcome);
  }
  function addEntry(subject: string, state = newState()) {
    const entry: Entry = { subject, key: '', state, results: [] };
    entries.set(subject, entry);
    return entry;
  }
  const entryOf = (subject: string) => entries.get(subject) ?? addEntry(subject);
  function abandon({ subject, state }: Entry) {
    store.set(state, { status: 'idle' });
    addEntry(subject, state);
  }
  onLogout(() => [...entries.values()].forEach(abandon));
  const isAbandoned = (entry: Entry) => entries.get(entry.subject) !== entry;

  /** The result, if the server says that the action was done. */
  const ask = async (entry: Entry, input: Input) =>
    isAbandoned(entry) ? undefined : check?.(input, entry).catch(() => undefined);

  async function attempt(entry: Entry, input: Input): Promise<Outcome<Input, Result>> {
    try {
      return { status: 'done', input, result: await send(input, entry) };
    } catch (error) {
      const status = statusOf(error);
      if (status === 'unsent') return { status, input };
      const result = await ask(entry, input);
      return result === undefined ? { status, input, error } : { status: 'done', input, result };
    }
  }

  /** `last` is the outcome of a switch's last request, if the customer has changed their mind while it ran. */
  async function perform(entry: Entry, input: Input, last?: Outcome<Input, Result>): Promise<void> {
    const before = store.get(entry.state);
    const isRepeat = check && before.status === 'unconfirmed' && isSame(before.input, input);
    entry.next = undefined;
    store.set(entry.state, { status: 'running', input: withoutSecrets(input) });
    const isOffline = await tellIfOffline();
    if (isAbandoned(entry)) return;
    if (isOffline) {
      finish(entry, last ?? { status: 'unsent', input });
      if (isRepeat) store.set(entry.state, before);
      return;
    }
    if (!isRepeat) entry.key = randomKey();

    // The earlier attempt may have succeeded.
    const result = isRepeat ? await ask(entry, input) : undefined;
    // After a log-out, the request could be sent for the next customer.
    if (isAbandoned(entry)) return;
    const outcome =
      result === undefined ? await attempt(entry, input) : { status: 'done' as const, input, result };
    if (isAbandoned(entry)) return;
    const { next } = entry;
    if (next !== undefined && !isSame(next, input)) await perform(entry, next, outcome);
    else finish(entry, outcome);
  }

  function finish(entry: Entry, outcome: Outcome<Input, Result>, isLate = false) {
    const { status, input } = outcome;
    entry.running = undefined;
    if (status === 'done') entry.results.push({ result: outcome.result, time: uptime() });
    store.set(entry.state, { ...outcome, input: withoutSecrets(input), isNews: true });
    if (status === 'done') definition.onDone?.(outcome.result, input);
    else if (status !== 'unsent') definition.onFailed?.(outcome.error, input, status);
    tellUntold(entry, isLate);
  }

  /** Asks the server about an unconfirmed outcome. */
  async function clarify(entry: Entry) {
    const state = store.get(entry.state);
    if (state.status !== 'unconfirmed') return;
    const { key } = entry;
    const result = await ask(entry, state.input);
    // Another attempt, another look or a log-out may have come between.
    const isOpen = store.get(entry.state).status === 'unconfirmed' && entry.key === key;
    if (result === undefined || !isOpen || isAbandoned(entry)) return;
    finish(entry, { status: 'done', input: state.input, result }, true);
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
    /** Ends the action for a customer who has left it. Nobody is told what becomes of it. */
    abandon: (subject: string) => abandon(entryOf(subject)),
    /** Notes a screen that tells outcomes with these statuses. Returns the function for its end. */
    attend(subject: string, told: string) {
      tellUntold(entryOf(subject), true);
      const screen = { subject, told };
      screens.add(screen);
      return () => {
        screens.delete(screen);
        tellUntold(entryOf(subject));
      };
    },
    takeNews: (subject: string) => takeNews(entryOf(subject)),
    /** Drops an outcome that no longer matters, such as when the customer changes the form. */
    forget(subject: string) {
      const { state } = entryOf(subject);
      if (['done', 'refused'].includes(store.get(state).status)) store.set(state, { status: 'idle' });
    },
    /**
     * Results that the server doesn't show yet, oldest first. Servers can be some seconds behind. Once `isListed` holds for
     * a result, it and the earlier ones are dropped.
     */
    unlisted(subject: string, isListed: (result: Result) => boolean) {
      const entry = entryOf(subject);
      const newestListed = entry.results.findLastIndex(({ result }) => isListed(result));
      entry.results = entry.results.slice(newestListed + 1).filter(({ time }) => isRecent(time));
      return entry.results.map(({ result }) => result);
    },
  };
}

export type Action<Input, Result> = ReturnType<typeof defineAction<Input, Result>>;

const isSame = (a: unknown, b: unknown) => JSON.stringify(a) === JSON.stringify(b);
