import { readdirSync, readFileSync } from 'node:fs';
import { act, cleanup, fireEvent, screen, waitFor } from '@testing-library/react';
import { cardAccount } from '@sandbox/cashback/data';
import { testApp } from '@tests/support/app';
import { buildSettings } from '@/core/buildSettings';
import { logout } from '@/core/session/logout';
import { display } from '../support/whatHappened';

export type Trial = {
  route: string;
  /** What the screen says once everything is there. */
  shows: string | RegExp;
  customer?: string;
  params?: () => Record<string, unknown>;
  /** It is the first screen, so that the fault is there before the app. */
  isFirst?: true;
  /** The only query to break, where another file of trials breaks the screen's others. */
  only?: string;
};

const app = testApp();
export const { sandbox } = app;

export const wallet = () => cardAccount(sandbox.world, sandbox.world.customers[0]!).wallets[0]!;
export const aCard = () => ({ walletId: wallet().id, cardId: wallet().cards[0]!.id });

/** Each has a file of trials beside this one. A query belongs to the first that its file's path fits. */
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

/** The ways of failing that every run tries. `TRIALS=all` adds those that the client makes the same of. */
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

/** What stands between the title and the tabs. */
const body = () => display().filter((text) => !/^ {2}(Home|Services|Cashback|Support|More)$/.test(text));

const visit = async ({ route, customer, params, isFirst }: Trial, prepare: () => void) => {
  if (isFirst) {
    prepare();
    await app.open({ customer });
    return;
  }
  // Past Home, whose answers would be in the cache and hide some of the faults.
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

/** Everything is there once the fault is gone: by itself, by the screen's own button, or by coming again. */
async function recover({ route, shows, params }: Trial) {
  sandbox.faults.clear();
  const isThere = () => screen.queryAllByText(shows).length > 0;
  // A request that nobody answers takes its time to fail, so that its button may come late.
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

/** What is asked for before there is a screen, by steps with tests of their own, or by what is still to come. */
const elsewhere = new Set([
  ...['GetAccountDetails', 'WhoAmI', 'GetFirstCustomerTracking'],
  ...['GetBillPdfUrl', 'GetDirectDebitDetails', 'ValidateDirectDebit', 'MakePayment', 'MakePaymentAndStore'],
  ...['EnergyMrMeterReadHistory', 'TopUpOneOff', 'GetCbcGetOnfidoSdkToken'],
  ...['GetCbcShouldVerifyPaymentMethod', 'CashbackWithdrawFundsComputeRefund', 'ListFinancePaymentMethods'],
  ...['GetSecurePan', 'GetSecureCvv2', 'GetCbcCardSettings'],
  ...['GetCashbackPaymentMethods', 'GetCbcAccountForCashbackCardPushNotifications'],
  ...['CbcCardByIssuerTokenIdForDigitalProvider', 'GetCbcWalletsForDigitalProvider'],
]);

/** Breaks each query of each screen in turn. An area's queries must all belong to a screen that is tried. */
export function tryScreens(area: Area, trials: readonly Trial[]) {
  const tried = new Set<string>();
  beforeEach(() => void jest.replaceProperty(buildSettings, 'requestLimit', 300));

  test.each(trials)(
    '$route holds whatever fails ($shows)',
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

  test('every query belongs to a screen that is tried', () => {
    const missing = queries
      .filter((query) => query.area === area && !tried.has(query.name) && !elsewhere.has(query.name))
      .map(({ name }) => name);
    if (missing.length === 0) return;
    throw new Error(
      `No trial sends ${missing.join(', ')}. Add the screen that does to tests/trials/${area}.test.tsx.`,
    );
  });
}
