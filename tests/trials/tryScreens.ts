import { readdirSync, readFileSync } from 'node:fs';
import { act, cleanup, fireEvent, screen, waitFor } from '@testing-library/react';
import { cardAccount } from '@sandbox/cashback/data';
import { testApp } from '@tests/support/app';
import { buildSettings } from '@/core/buildSettings';
import { setClock, uptime } from '@/core/platform/clock';
import { logout } from '@/core/session/logout';
import { client } from '@/core/graphql/client';
import { TabRoutes } from '@/core/navigation';
import { firstScreens, routes } from '@/shell/routes';
import { answered } from '@tests/support/settled';
import { gapsOf } from './gaps';
import { settled } from '../support/settled';
import { display } from '../support/whatHappened';

export type Trial = {
  route: string;
  /** A text that is visible once the screen has all its data. */
  shows: string | RegExp;
  customer?: string;
  params?: () => Record<string, unknown>;
  /** The app opens with this screen, so the fault must be set before the app starts. */
  isFirst?: true;
  /** The only query to break. Another file of trials breaks the screen's other queries. */
  only?: string;
  /** Texts about money that may stand in place of a missing value, by the value's path. */
  instead?: Record<string, RegExp>;
};

const app = testApp();
export const { sandbox } = app;

export const wallet = () => cardAccount(sandbox.world, sandbox.world.customers[0]!).wallets[0]!;
export const aCard = () => ({ walletId: wallet().id, cardId: wallet().cards[0]!.id });

/** Each area has a file of trials in this folder. A query belongs to the first area that matches its file's path. */
const areas = {
  money: /cashback.money/,
  cards: /cashback.(cards|phone-wallets)/,
  rewards: /cashback.rewards/,
  wallet: /cashback/,
  services: /domains.(energy|broadband|insurance|support)/,
  home: /./,
};
type Area = keyof typeof areas;

const areaOf = (file: string) => (Object.keys(areas) as Area[]).find((area) => areas[area].test(file));

/** The kinds of faults to try. `TRIALS=all` adds those that the GraphQL client handles in the same way. */
const kinds =
  process.env.TRIALS === 'all' ? ['error', 'never', 'status', 'drop', 'garbage'] : ['error', 'never'];

const queries = readdirSync('src', { recursive: true, encoding: 'utf8' })
  .filter((file) => file.endsWith('.graphql'))
  .flatMap((file) =>
    [...readFileSync(`src/${file}`, 'utf8').matchAll(/^query (\w+)/gm)].map(([, name]) => ({
      name: name!,
      area: areaOf(file),
    })),
  );
const isQuery = (name: string) => queries.some((query) => query.name === name);
const RETRY = /^(Try again|Retry)$/;

/** The visible texts without the names of the tabs. */
const body = () => display().filter((text) => !/^ {2}(Home|Services|Cashback|Support|More)$/.test(text));

const visit = async ({ route, customer, params, isFirst }: Trial, prepare: () => void) => {
  if (isFirst) {
    prepare();
    await app.open({ customer });
    return;
  }
  // Doesn't open Home first: its data would be in the cache, and hide some of the faults.
  await app.openAt('settings/app', 'Dark mode', { customer });
  sandbox.log.clear();
  prepare();
  await app.go(route, params?.());
};

async function leave() {
  await act(logout);
  cleanup();
  sandbox.faults.clear();
}

/** Expects the screen's data after the fault is gone: by itself, by the retry button, or at the next visit. */
async function recover({ route, shows, params }: Trial) {
  sandbox.faults.clear();
  const isThere = () => screen.queryAllByText(shows).length > 0;
  // A request without a response fails at its time limit, so the retry button can appear late.
  const tryAgain = async () => {
    for (let waited = 0; waited < 3000 && !isThere(); waited += 50) {
      for (const button of screen.queryAllByText(RETRY)) await act(async () => fireEvent.click(button));
      await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
    }
  };
  await tryAgain();
  if (!isThere()) {
    await app.go('AppSettings');
    await app.go(route, params?.());
    await tryAgain();
  }
  expect(screen.queryAllByText(shows).length).toBeGreaterThan(0);
}

const DAY = 86_400_000;

/** The texts of a screen on a phone whose clock is wrong by some milliseconds. */
async function textsAt(time: string, wrongBy: number, trial: Trial) {
  const { now } = Date;
  const clock = jest.spyOn(Date, 'now').mockImplementation(() => now() + wrongBy);
  sandbox.reset(time);
  // Until the first response, the app goes by the phone's clock.
  setClock(new Date(Date.now()).toUTCString(), uptime());
  await visit(trial, () => {});
  await waitFor(() => expect(screen.queryAllByText(trial.shows).length).toBeGreaterThan(0));
  await settled();
  // Each world has policy numbers of its own, and the servers tell the time in whole seconds.
  const texts = body().map((text) => text.replace(/QV-\w+-\d+|^ *\d+:\d\d$/, '…'));
  await leave();
  clock.mockRestore();
  return texts;
}

/** Opens the screen, and returns its queries. */
async function openWithQueries({ route, shows, customer, params, isFirst }: Trial) {
  await app.openAt('settings/app', 'Dark mode', { customer });
  // The first screen of the tab stays open beneath, with its own queries.
  const tab = Object.values(TabRoutes).find((stack) => routes[stack].some(({ name }) => name === route));
  let others = client.getObservableQueries();
  if (tab && tab !== TabRoutes.Root && firstScreens[tab] !== route) {
    await app.go(firstScreens[tab]);
    await answered();
    // It may have led on to the screen.
    if (app.route() !== route) others = client.getObservableQueries();
  }
  await app.go(route, params?.());
  await waitFor(() => expect(screen.queryAllByText(shows).length).toBeGreaterThan(0));
  await answered();
  return [...client.getObservableQueries()].filter((query) => isFirst || !others.has(query));
}
type ShownQuery = Awaited<ReturnType<typeof openWithQueries>>[number];

/** Gives the screen another response to one of its queries. */
async function show(shown: ShownQuery, data: object) {
  const { options, query, queryName, variables } = shown;
  if (options.fetchPolicy !== 'no-cache') {
    await act(async () => void client.writeQuery({ query, variables, data, overwrite: true }));
    await act(shortTimers.turn);
    return;
  }
  const send = globalThis.fetch;
  const replaced = jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async (input, init) =>
      String(input).endsWith(`=${queryName}`) ? Response.json({ data }) : send(input, init),
    );
  await act(async () => void shown.refetch().catch(() => {}));
  await answered();
  replaced.mockRestore();
}

/** Missing values that became texts, and what mustn't be said without knowing it. */
const NONSENSE = /\b(null|undefined|NaN|Invalid)\b|\[object/;
const MONEY = /£|\b(pay|paid|due|owe)\b|Direct Debit|being prepared/;

/** Opens a screen once, and gives it each of its responses with one gap after the other. */
async function tryGaps(trial: Trial) {
  let queries = await openWithQueries(trial);
  let whole = client.cache.extract();
  const route = app.route();
  const texts = body();
  const isNew = (text: string) => !texts.some((known) => known.includes(text.trim()));
  const found: object[] = [];
  const names = new Set(queries.flatMap(({ queryName = '' }) => (isQuery(queryName) ? queryName : [])));
  for (const name of names) {
    const find = () => queries.find(({ queryName }) => queryName === name)!;
    const { data } = find().getCurrentResult();
    for (const { path, value, put } of data ? gapsOf(find().query, data) : []) {
      client.cache.restore(whole);
      await show(find(), put());
      const hasMoved = app.route() !== route;
      const isBroken = !hasMoved && screen.queryByTestId('error-screen') !== null;
      // Another screen may say more about the record.
      const shown = hasMoved ? texts : body();
      const wrong = shown
        .filter(isNew)
        .filter((text) => NONSENSE.test(text) || (MONEY.test(text) && !trial.instead?.[path]?.test(text)));
      if (isBroken || shown.length < 4 || wrong.length > 0)
        found.push({ name, path, value, isBroken, shown: wrong });
      if (isBroken || hasMoved) {
        await leave();
        queries = await openWithQueries(trial);
        whole = client.cache.extract();
      }
    }
  }
  await leave();
  expect(found).toEqual([]);
}

/** Queries without a trial: they are sent before the first screen, have tests of their own, or have no screen yet. */
const elsewhere = new Set([
  ...['GetAccountDetails', 'WhoAmI', 'GetFirstCustomerTracking'],
  ...['GetBillPdfUrl', 'GetDirectDebitDetails', 'ValidateDirectDebit', 'MakePayment', 'MakePaymentAndStore'],
  ...['EnergyMrMeterReadHistory', 'TopUpOneOff', 'GetCbcGetOnfidoSdkToken'],
  ...['GetCbcShouldVerifyPaymentMethod', 'CashbackWithdrawFundsComputeRefund', 'ListFinancePaymentMethods'],
  ...['GetSecurePan', 'GetSecureCvv2', 'GetCbcCardSettings'],
  ...['GetCashbackPaymentMethods', 'GetCbcAccountForCashbackCardPushNotifications'],
  ...['CbcCardByIssuerTokenIdForDigitalProvider', 'GetCbcWalletsForDigitalProvider'],
]);

/** Breaks each query of each screen in turn. Fails if an area has a query that none of the screens sends. */
export function tryScreens(area: Area, trials: readonly Trial[]) {
  const tried = new Set<string>();
  beforeEach(() => void jest.replaceProperty(buildSettings, 'requestLimit', 300));
  afterEach(jest.restoreAllMocks);

  test.each(trials)(
    '$route recovers from the failure of each query ($shows)',
    async (trial) => {
      await visit(trial, () => {});
      await waitFor(() => expect(screen.queryAllByText(trial.shows).length).toBeGreaterThan(0));
      const asked = new Set(sandbox.log.list().flatMap(({ name }) => (isQuery(name) ? name : [])));
      await leave();
      for (const operation of asked) {
        if (elsewhere.has(operation) || (trial.only && operation !== trial.only)) continue;
        tried.add(operation);
        for (const kind of kinds) {
          await visit(trial, () => sandbox.faults.add({ operation, kind }));
          const state = { operation, kind, isBroken: false, isBlank: false };
          await waitFor(() => {
            state.isBroken = screen.queryByTestId('error-screen') !== null;
            state.isBlank = body().length < 4;
            expect(state).toEqual({ operation, kind, isBroken: false, isBlank: false });
          });
          await recover(trial);
          await leave();
        }
      }
    },
    300_000,
  );

  test.each(trials)(
    '$route has the same texts on a phone that is a day ahead or behind ($shows)',
    async (trial) => {
      const time = sandbox.world.startedAt.toISOString();
      const right = await textsAt(time, 0, trial);
      expect(await textsAt(time, DAY, trial)).toEqual(right);
      expect(await textsAt(time, -DAY, trial)).toEqual(right);
    },
  );

  test.each(trials.filter(({ only }) => !only))(
    '$route copes with gaps ($shows)',
    (trial) => tryGaps(trial),
    300_000,
  );

  test('every query is sent by a screen in the trials', () => {
    const missing = queries
      .filter((query) => query.area === area && !tried.has(query.name) && !elsewhere.has(query.name))
      .map(({ name }) => name);
    if (missing.length === 0) return;
    throw new Error(
      `No trial sends ${missing.join(', ')}. Add the screen that does to tests/trials/${area}.test.tsx.`,
    );
  });
}
