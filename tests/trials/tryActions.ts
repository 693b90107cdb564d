import { appendFileSync, readdirSync, readFileSync } from 'node:fs';
import { act, cleanup, fireEvent, screen, waitFor } from '@testing-library/react';
import { testApp } from '@tests/support/app';
import { settled } from '@tests/support/settled';
import { display, isHidden } from '@tests/support/whatHappened';
import { buildSettings } from '@/core/buildSettings';
import { phone } from '@/core/platform/phone-panel/phone';
import { logout } from '@/core/session/logout';
import { isBiometricsRequiredAtom } from '@/core/session/state/auth';
import { store } from '@/core/state/store';

export type ActionTrial = {
  /** The mutation, or the query that acts like one. An action that sends one of several names them all. */
  operations: string[];
  customer?: string;
  flags?: Record<string, unknown>;
  /** Opens the screen and does everything before the button that sends. */
  prepare: () => Promise<void>;
  /** The test id or the text of the button that sends. A function if more than a press is needed. */
  button: string | ((times: number) => Promise<void>);
  /** Opens the screen again, for a customer who has left it. */
  comeBack: () => Promise<void>;
  /** How often the server has done it. */
  done: () => number;
  /** What the customer reads once it is done. */
  shows: string | RegExp;
  /** The text while the outcome is unknown, if it can be. */
  unknown?: string | RegExp;
  /** The button belongs to a form whose entries the action sends. */
  isForm?: boolean;
  /** Other requests of the same action come first, so that it can't begin without a connection. */
  isLaterStep?: boolean;
  /** The form takes corrections while the request runs, since none of them gets lost. */
  isCorrectable?: boolean;
  /** The text after a refusal of the repeated request, if the app can’t ask the server for the outcome. */
  refused?: string | RegExp;
};

const app = testApp();
export { app };
export const { sandbox } = app;

/** Milliseconds until a request fails, in place of 20 s. */
const LIMIT = 500;

const areas = {
  money: /cashback.money/,
  cards: /cashback/,
  bills: /domains.bills/,
  services: /./,
};
type Area = keyof typeof areas;
const areaOf = (file: string) => (Object.keys(areas) as Area[]).find((area) => areas[area].test(file));

const mutations = readdirSync('src', { recursive: true, encoding: 'utf8' })
  .filter((file) => file.endsWith('.graphql'))
  .flatMap((file) =>
    [...readFileSync(`src/${file}`, 'utf8').matchAll(/^mutation (\w+)/gm)].map(([, name]) => ({
      name: name!,
      area: areaOf(file),
    })),
  );

const find = (name: string) => screen.queryAllByTestId(name).at(-1) ?? screen.queryAllByText(name).at(-1);

/** Presses a button if it is there. */
export const press = (name: string, times = 1) =>
  act(async () => {
    const button = find(name);
    for (let time = 0; time < times; time += 1) if (button) fireEvent.click(button);
  });

const send = ({ button }: ActionTrial, times = 1) =>
  typeof button === 'string' ? press(button, times) : button(times);

/** Fills the form again if the screen has begun anew or has asked for the password. */
const returnToButton = async ({ button, prepare }: ActionTrial) =>
  typeof button === 'string' && !find(button) && prepare();

/** Holds the answers to an action until the returned function is called. */
function hold({ operations }: ActionTrial) {
  const releases = operations.map((operation) => sandbox.faults.hold(operation));
  return () => releases.forEach((release) => release());
}

/** The fields on display that take text. A layer over a field doesn't count, since a phone's keyboard can stay open. */
const openFields = () =>
  [...document.querySelectorAll<HTMLInputElement>('input:not([type=file]), textarea')].filter(
    (field) => !field.readOnly && !field.disabled && !isHidden(field),
  );
const nameOf = (field: HTMLInputElement) => field.dataset.testid ?? field.getAttribute('aria-label');

/** The entries of the open fields. Blanks don't count, since the app may send a number without them. */
const entries = () => openFields().map((field) => [nameOf(field), field.value.replaceAll(' ', '')]);

/** A correction during the request would be lost, and the customer would still read that it was saved. */
const expectLockedForm = ({ isCorrectable }: ActionTrial) =>
  isCorrectable || expect(openFields().map(nameOf)).toEqual([]);

/** The ways out of a screen. On a screen that holds the customer they do nothing. */
const waysOut = {
  'the back key': () => app.goBack(),
  async 'another tab'() {
    // Some screens cover the tabs, and there are none before the login.
    const tab = screen.queryByTestId('navigation-tab-More');
    if (!tab || isHidden(tab)) return;
    await press('navigation-tab-More');
    // A press of the open tab returns to its first screen in the next frame.
    await act(() => new Promise((resolve) => requestAnimationFrame(resolve)));
  },
  'a link': () => app.follow('qv://settings/app'),
};

/**
 * Sends each action under the conditions in which an action can go wrong, and checks that the server has done it once
 * and that the customer reads so. `ACTIONS=file` writes a table of the results.
 */
export function tryActions(area: Area, trials: readonly ActionTrial[], elsewhere: Record<string, string>) {
  const requests = ({ operations }: ActionTrial) =>
    sandbox.log.list().filter(({ name }) => operations.includes(name)).length;
  const fail = ({ operations }: ActionTrial, fault: object) =>
    operations.forEach((operation) => sandbox.faults.add({ operation, ...fault }));
  const reads = (text: string | RegExp) =>
    waitFor(() =>
      expect([...screen.queryAllByText(text), ...screen.queryAllByLabelText(text)]).not.toHaveLength(0),
    );
  const note = (trial: ActionTrial, condition: string, text: string | RegExp) => {
    if (!process.env.ACTIONS) return;
    const row = [trial.operations[0], condition, requests(trial), trial.done(), String(text)];
    appendFileSync(process.env.ACTIONS, `| ${row.join(' | ')} |\n`);
  };
  /** The server has done it once, and the customer reads so. */
  const endsWell = async (trial: ActionTrial, condition: string) => {
    await reads(trial.shows);
    expect(trial.done()).toBe(1);
    note(trial, condition, trial.shows);
  };
  const open = async ({ customer, flags, prepare }: ActionTrial) => {
    await app.open({ customer, flags });
    await prepare();
  };

  // The time limit of one trial must not end the requests of the next.
  afterEach(() => void jest.restoreAllMocks());

  describe.each(trials.map((trial) => [trial.operations[0]!, trial] as const))('%s', (_, trial) => {
    test('two presses', async () => {
      await open(trial);
      await send(trial, 2);
      await endsWell(trial, 'two presses');
      expect(requests(trial)).toBe(1);
    });

    test('the form takes no corrections during the request', async () => {
      await open(trial);
      const release = hold(trial);
      await send(trial);
      await waitFor(() => expect(requests(trial)).toBe(1));
      expectLockedForm(trial);
      release();
      await endsWell(trial, 'fields during the request');
    });

    test.each(Object.entries(waysOut))('leaving by %s and coming back', async (way, leave) => {
      await open(trial);
      const release = hold(trial);
      await send(trial);
      await leave();
      await trial.comeBack();
      expectLockedForm(trial);
      await send(trial);
      release();
      await endsWell(trial, `left by ${way}`);
      expect(requests(trial)).toBe(1);
    });

    if (trial.isForm) {
      test('a form that was refused, left and opened again can be sent', async () => {
        await open(trial);
        const typed = entries();
        expect(typed).not.toHaveLength(0);
        const form = app.route();
        fail(trial, { kind: 'error', times: 1 });
        await send(trial);
        await settled();
        await press('Ok');
        await app.goBack();
        // A screen with the error may have covered the form.
        if (app.route() === form) await app.goBack();
        await trial.comeBack();
        await settled();
        // The app keeps no passwords.
        if (openFields().some(({ type }) => type === 'password')) await trial.prepare();
        expect(entries()).toEqual(typed);
        await send(trial);
        await endsWell(trial, 'refused, left, came back');
      });
    }

    const testOffline = trial.isLaterStep ? test.skip : test;
    testOffline('without a connection nothing is sent', async () => {
      await open(trial);
      await act(async () => phone.set({ isOffline: true }));
      await press('no-internet-screen-ok');
      await returnToButton(trial);
      await send(trial);
      await reads(/^Nothing was sent/);
      note(trial, 'without a connection', 'Nothing was sent');
      expect(requests(trial)).toBe(0);
      await press('Ok');
      await act(async () => phone.set({ isOffline: false }));
      await returnToButton(trial);
      await send(trial);
      await endsWell(trial, 'sent again after the connection returned');
    });

    test('an answer after the time limit', async () => {
      await open(trial);
      jest.replaceProperty(buildSettings, 'requestLimit', LIMIT);
      fail(trial, { kind: 'slow', ms: 2 * LIMIT, times: 1 });
      await send(trial);
      await reads(trial.unknown ?? trial.shows);
      note(trial, 'answer after the limit', trial.unknown ?? trial.shows);
      await waitFor(() => expect(trial.done()).toBe(1));
      await trial.comeBack();
      await send(trial);
      await waitFor(() => expect(display().join()).not.toMatch(/ing\b[^,]*\.\.\./));
      expect(trial.done()).toBe(1);
    });

    test('a refusal of the request that the network has repeated', async () => {
      await open(trial);
      fail(trial, { kind: 'repeated', times: 1 });
      await send(trial);
      await endsWell({ ...trial, shows: trial.refused ?? trial.shows }, 'answer lost, repeat refused');
    });

    test('a refusal after the app lock has closed the screen', async () => {
      await open(trial);
      fail(trial, { kind: 'error', code: 'BAD_USER_INPUT', times: 1 });
      const release = hold(trial);
      await send(trial);
      await waitFor(() => expect(requests(trial)).toBe(1));
      await act(async () => store.set(isBiometricsRequiredAtom, true));
      release();
      await reads(/(was|were|are) not|n[’']t|error|failed|wrong|trouble/i);
      note(trial, 'refused behind the app lock', display().at(-1)!);
      await act(async () => store.set(isBiometricsRequiredAtom, false));
    });

    test('a log-out in the middle', async () => {
      await open(trial);
      const release = hold(trial);
      await send(trial);
      await act(logout);
      cleanup();
      release();
      // The server answers after the log-out. It may have refused the session by then.
      await waitFor(() => expect(sandbox.log.list().every(({ status }) => status)).toBe(true));
      expect(trial.done()).toBeLessThanOrEqual(1);
      await app.open();
      expect(screen.queryAllByText(trial.shows)).toEqual([]);
      note(trial, 'log-out in the middle', 'Home');
    });
  });

  test('every mutation is tried', () => {
    const tried = new Set(trials.flatMap(({ operations }) => operations));
    const missing = mutations
      .filter((mutation) => mutation.area === area && !tried.has(mutation.name) && !elsewhere[mutation.name])
      .map(({ name }) => name);
    if (missing.length === 0) return;
    throw new Error(`No trial sends ${missing.join(', ')}. Add it to tests/trials/${area}Actions.test.tsx.`);
  });
}
